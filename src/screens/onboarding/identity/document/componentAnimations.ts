import {Animated} from 'react-native'

/** The share of the drawing that shows waiting; the rest is its end. */
const LOADER_LOOP_BACK_POINT = 0.7
const LOADER_ANIMATION_DURATION = 3000

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: LOADER_ANIMATION_DURATION, useNativeDriver: false})

export const componentAnimations = {
  /** To and fro until something else moves the value. */
  animateIn: (value: Animated.Value) =>
    Animated.loop(Animated.sequence([move(value, LOADER_LOOP_BACK_POINT), move(value, 0)])).start(),
  /** `onEnd` isn't called when the way there is cut short. */
  animateOut: (value: Animated.Value, onEnd: () => void) =>
    move(value, 1).start(({finished}) => finished && onEnd()),
}
