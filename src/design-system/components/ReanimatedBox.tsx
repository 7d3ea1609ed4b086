/*
 * Lays out a Reanimated view by the same style properties as Box: `resolveStyle` parts them from
 * the other props, and the animated `style` comes last, so it wins over both them and the shadow.
 */
import type {ComponentType} from 'react'
import Animated, {type AnimatedProps} from 'react-native-reanimated'
import type {ViewProps} from 'react-native'
import {resolveStyle} from '../style/resolveStyle'
import {useShadowStyle, type BoxProps} from './Box'

interface ReanimatedBoxProps extends Omit<BoxProps, 'style' | 'ref'> {
  style?: AnimatedProps<ViewProps>['style']
}

/** A box whose `style` may be animated on the interface's own thread. */
export const ReanimatedBox = ({shadow, style, ...props}: ReanimatedBoxProps) => {
  const own = resolveStyle(props)
  return <Animated.View {...own.rest} style={[own.style, useShadowStyle(shadow), style]} />
}

/**
 * The same component; only its type leaves out `shadow`.
 */
export const StyledReanimatedBox: ComponentType<Omit<ReanimatedBoxProps, 'shadow'>> = ReanimatedBox
