import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea, useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'

/** An amount over its name; a grey one until it is known. */
export const NumberTextStack = ({amount, text}: {amount?: string; text: string}) => {
  const isLoading = useIsSkeletonLoading() || amount === undefined
  return (
    <Box minWidth={90} pr={10} accessible accessibilityLabel={isLoading ? text : `${text}: ${amount}`}>
      <SkeletonArea connect={isLoading}>
        {/* A grey one has 3 px above and below it, and mustn't push the name down. */}
        <Text variant="body1-bold" my={isLoading ? -3 : 0}>
          {amount ?? '00'}
        </Text>
      </SkeletonArea>
      <Text variant="body2-book">{text}</Text>
    </Box>
  )
}
