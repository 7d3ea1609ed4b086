import type {TextProps as NativeTextProps} from 'react-native'
import Animated, {type AnimatedProps} from 'react-native-reanimated'
import {Box} from '@/design-system/components/Box'
import {useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {resolveStyle} from '@/design-system/style/resolveStyle'
import type {TextStyleProps} from '@/design-system/style/styleProps'
import {weightFaces, type Weight} from './weight'

/** Each as it stands, or as a shared value. */
type AnimatedStyleProps = {
  [Key in keyof TextStyleProps]: TextStyleProps[Key] | {readonly value: TextStyleProps[Key]}
}

interface ReanimatedTextProps
  extends Omit<AnimatedStyleProps, 'variant'>, Omit<NativeTextProps, keyof TextStyleProps | 'style'> {
  weight?: Weight
  style?: AnimatedProps<NativeTextProps>['style']
  /** Draws the text as usual inside a loading area too. */
  disableLoading?: boolean
}

/** The older kit's text, whose style properties may be animated. It stays readable while its area loads. */
export const ReanimatedText = ({
  weight = 'regular',
  disableLoading = false,
  style,
  children,
  ...props
}: ReanimatedTextProps) => {
  const isLoading = useIsSkeletonLoading() && !disableLoading
  const own = resolveStyle({fontFamily: weightFaces[weight], ...props})
  const text = (
    <Animated.Text allowFontScaling={false} {...own.rest} style={[own.style, style]}>
      {isLoading ? children || 'Loading...' : children}
    </Animated.Text>
  )
  return isLoading ? <Box py={3}>{text}</Box> : text
}
