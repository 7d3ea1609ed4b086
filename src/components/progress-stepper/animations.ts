import {Animated, Easing} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'

const timing = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver})

/** A stage completes, or with `isBackwards` is taken up again: its circle, the line after it, and the stage entered or left. */
export const NavigationAnimation = (
  circleScale: Animated.Value,
  lineFill: Animated.Value,
  opacity: Animated.Value,
  fillTarget: number,
  isBackwards = false,
) =>
  Animated.parallel([
    timing(circleScale, isBackwards ? 1 : 0),
    timing(lineFill, fillTarget),
    timing(opacity, isBackwards ? 0.3 : 1),
  ])

export const OpacityAnimation = (opacity: Animated.Value) => timing(opacity, 1)

/** The check mark grows as the circle shrinks. */
export const CompletedIconInterpolation = (circleScale: Animated.Value) => ({
  transform: [
    {scale: circleScale.interpolate({inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp'})},
  ],
})
