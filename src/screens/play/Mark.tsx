import {Image, type ImageProps} from '@/design-system/components/Image'

/** The tick of a right answer, or the cross of a wrong one. */
export const Mark = ({isCorrect, ...picture}: Omit<ImageProps, 'source'> & {isCorrect: boolean}) => (
  <Image
    source={isCorrect ? 'correct' : 'wrong'}
    accessibilityLabel={isCorrect ? 'Right answer' : 'Wrong answer'}
    width={22}
    height={22}
    {...picture}
  />
)
