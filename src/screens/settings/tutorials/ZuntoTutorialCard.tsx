import type {StyleProp, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import type {TutorialHeading} from './useTutorialsData'

interface ZuntoTutorialCardProps extends Omit<TouchableBoxProps, 'children' | 'style'> {
  tutorial: TutorialHeading
  style?: StyleProp<ViewStyle>
  touchableStyle?: StyleProp<ViewStyle>
}

/** A tutorial's tile: its art and its heading. */
export const ZuntoTutorialCard = ({tutorial, style, touchableStyle, ...press}: ZuntoTutorialCardProps) => {
  const {text, art, fallbackColor} = tutorial
  return (
    <Box width={170} height={270} py={10} style={style}>
      <TouchableBox card p={0} mx={10} flex={1} accessibilityLabel={text} style={touchableStyle} {...press}>
        <Box
          height={161}
          overflow="hidden"
          alignItems="center"
          justifyContent="center"
          borderTopLeftRadius={15}
          borderTopRightRadius={15}
          backgroundColor={'picture' in art ? fallbackColor : 'white'}
        >
          {'picture' in art ? (
            <Image source={art.picture} width="100%" height={161} />
          ) : (
            <Svg source={art.drawing} width="100%" height={161} />
          )}
        </Box>
        <Text variant="h3" textAlign="center" mt={10} mx={15} mb={30} numberOfLines={4}>
          {text}
        </Text>
      </TouchableBox>
    </Box>
  )
}
