/*
 * Holds the animations for content that opens and closes: a value runs between 0 for closed and 1
 * for open.
 */
import {Animated, LayoutAnimation} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'

const DURATION = 200

const animateTo = (toValue: number) => (value: Animated.Value) =>
  Animated.timing(value, {toValue, duration: DURATION, useNativeDriver}).start()

export const animateIn = animateTo(1)
export const animateOut = animateTo(0)

/** Half a turn from closed to open. */
export const interpolateRotation = (value: Animated.Value) => ({
  transform: [{rotate: value.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']})}],
})

/**
 * Uses the same duration, so a layout change takes as long as the value's run.
 */
export const customLayoutAnimation = LayoutAnimation.create(
  DURATION,
  LayoutAnimation.Types.easeInEaseOut,
  LayoutAnimation.Properties.opacity,
)
