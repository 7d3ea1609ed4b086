/*
 * Moves an animated value between 0 and 1 and holds presets for layout changes. animateIn and
 * animateOut differ only in target and preferred kind; both go through start, and
 * interpolateAnimation maps the running value to what a style needs. The layout presets start
 * nothing: they are descriptions that React Native's LayoutAnimation takes before the state
 * changes.
 */
import {Animated, type LayoutAnimationConfig} from 'react-native'

export const animationTypeEnum = {SPRING: 'spring', TIMING: 'timing'} as const
type AnimationType = (typeof animationTypeEnum)[keyof typeof animationTypeEnum]

interface AnimationOptions {
  delay?: number
  type?: AnimationType
  duration?: number
  callback?: Animated.EndCallback
}

/** The value's way from 0 to 1 (or another range) as numbers or colours. */
export const interpolateAnimation = (
  value: Animated.Value | undefined,
  outputRange: number[] | string[],
  inputRange: number[] = [0, 1],
  settings: Partial<Animated.InterpolationConfigType> = {},
) => value?.interpolate({inputRange, outputRange, ...settings})

const start = (
  value: Animated.Value,
  toValue: number,
  preferred: AnimationType,
  options: AnimationOptions,
) => {
  const {delay, type, duration, callback} = options
  // Only timing takes the duration, so animateIn ignores one unless type is timing too. The native
  // driver can't move layout properties; with it off, the value may feed those as well.
  const animation =
    (type || preferred) === 'spring'
      ? Animated.spring(value, {toValue, useNativeDriver: false})
      : Animated.timing(value, {toValue, duration: duration || 200, useNativeDriver: false})
  // The callback belongs to the whole sequence: with a delay of 100 and a timing of 200 it comes
  // after about 300 ms.
  Animated.sequence([Animated.delay(delay || 0), animation]).start(callback)
}

export const animateIn = (value: Animated.Value, options: AnimationOptions = {}) =>
  start(value, 1, animationTypeEnum.SPRING, options)

export const animateOut = (value: Animated.Value, options: AnimationOptions = {}) =>
  start(value, 0, animationTypeEnum.TIMING, options)

const spring = (property: 'opacity' | 'scaleXY') => ({type: 'spring', property, springDamping: 0.7}) as const
const ease = {type: 'easeInEaseOut', property: 'opacity'} as const

/** Presets for the next change of layout. */
export const customLayoutAnimation = {
  spring: {
    opacity: (duration = 300): LayoutAnimationConfig => ({
      duration,
      create: spring('opacity'),
      update: spring('opacity'),
      delete: spring('opacity'),
    }),
    scale: {
      // Without a delete entry, views that are removed vanish at once.
      withCreate: (duration = 350): LayoutAnimationConfig => ({
        duration,
        create: spring('scaleXY'),
        update: spring('scaleXY'),
      }),
      withDelete: (duration = 350): LayoutAnimationConfig => ({
        duration,
        update: spring('scaleXY'),
        delete: spring('scaleXY'),
      }),
      withCreateAndDelete: (duration = 350): LayoutAnimationConfig => ({
        duration,
        create: spring('scaleXY'),
        update: spring('scaleXY'),
        delete: spring('scaleXY'),
      }),
    },
  },
  easeInEaseOut: (duration = 250): LayoutAnimationConfig => ({duration, create: ease, update: ease}),
}
