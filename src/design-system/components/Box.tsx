import type {ComponentType, Ref} from 'react'
import {Animated, Platform, View, type ViewProps} from 'react-native'
import {resolveStyle} from '../style/resolveStyle'
import type {BoxStyleProps} from '../style/styleProps'
import {theme, type ShadowName} from '../theme/theme'

export interface BoxProps extends BoxStyleProps, Omit<ViewProps, keyof BoxStyleProps> {
  shadow?: ShadowName
  ref?: Ref<View>
}

export const useShadowStyle = (shadow?: ShadowName, overflow?: BoxProps['overflow']) => {
  if (!shadow || shadow === 'none' || overflow !== 'hidden' || Platform.OS !== 'ios')
    return shadow && theme.shadows[shadow]
  // An iPhone cuts the usual shadow off together with what reaches beyond the view.
  const {shadowOffset, shadowRadius, shadowColor: color} = theme.shadows[shadow]
  const {width: offsetX, height: offsetY} = shadowOffset
  return {boxShadow: [{offsetX, offsetY, blurRadius: 2 * shadowRadius, color}]}
}

/** A view that is laid out by its properties. */
export const Box = ({shadow, style, ...props}: BoxProps) => {
  const own = resolveStyle(props)
  return <View {...own.rest} style={[own.style, useShadowStyle(shadow, props.overflow), style]} />
}

export interface AnimatedBoxProps extends Omit<BoxProps, 'style' | 'ref'> {
  style?: Animated.WithAnimatedValue<ViewProps['style']>
}

/** A box whose `style` may hold animated values. */
export const AnimatedBox = ({shadow, style, ...props}: AnimatedBoxProps) => {
  const own = resolveStyle(props)
  return (
    <Animated.View
      {...own.rest}
      style={[own.style, useShadowStyle(shadow, props.overflow), style as object]}
    />
  )
}

/** The bare forms, and what other views need to take a box's style properties. */
export const StyledBox: ComponentType<Omit<BoxProps, 'shadow'>> = Box
export const StyledAnimatedBox: ComponentType<Omit<AnimatedBoxProps, 'shadow'>> = AnimatedBox
export const StyledBoxCss = resolveStyle<BoxStyleProps>
