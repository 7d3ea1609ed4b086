/*
 * Draws a touchable tile with art above and a heading below. The shape of `image` decides the art:
 * a picture lies over its fallback colour, a drawing on white. Whatever else the caller passes
 * goes to the touchable part.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import type {TutorialHeading} from './useTutorialsData'

/**
 * `style` is left out of the touchable's props because the tile has two boxes to style. The
 * remaining props are spread last, so they can replace defaults such as the label, which is
 * otherwise the heading.
 */
interface ZuntoTutorialCardProps
  extends
    Pick<TutorialHeading, 'text' | 'image' | 'fallbackColor'>,
    Omit<TouchableBoxProps, 'children' | 'style'> {
  /**
   * For the outer box, 170 by 270 by default.
   */
  style?: StyleProp<ViewStyle>
  /**
   * For the card inside it, which has side margins of 10 by default.
   */
  touchableStyle?: StyleProp<ViewStyle>
}

/** A tutorial's tile: its art and its heading. */
export const ZuntoTutorialCard = ({
  text,
  image,
  fallbackColor,
  style,
  touchableStyle,
  ...press
}: ZuntoTutorialCardProps) => (
  <Box width={170} height={270} py={10} style={style}>
    <TouchableBox card p={0} mx={10} flex={1} accessibilityLabel={text} style={touchableStyle} {...press}>
      <Box
        height={161}
        overflow="hidden"
        alignItems="center"
        justifyContent="center"
        borderTopLeftRadius={15}
        borderTopRightRadius={15}
        backgroundColor={'picture' in image ? fallbackColor : 'white'}
      >
        {'picture' in image ? (
          <Image source={image.picture} width="100%" height={161} />
        ) : (
          <Svg source={image.drawing} width="100%" height={161} />
        )}
      </Box>
      {/* Safari would rather cut its last line off than let its margin go. */}
      <Text variant="h3" textAlign="center" flexShrink={0} mt={10} mx={15} mb={30} numberOfLines={4}>
        {text}
      </Text>
    </TouchableBox>
  </Box>
)
