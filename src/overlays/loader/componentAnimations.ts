/*
 * Slides a modal in and out and runs the loader's progress, both on values that the caller owns:
 * slide goes from 0 (away) to 1 (in place), and progress runs from 0 to 1 again and again.
 */
import {Animated} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'

export const MODAL_ANIMATION_DURATION = 350
export const MODAL_TRANSLATE_Y_VALUE = 800
export const LOADER_ANIMATION_DURATION = 6000

/** None of these counts as an interaction: a waiting application still closes its modals. */
const run = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {toValue, duration, useNativeDriver, isInteraction: false})

export const componentAnimations = {
  interpolatedValues: {
    // Halfway, a slide of 0.5 puts the modal 400 below its place.
    modalContainer: (slide: Animated.Value) => ({
      transform: [
        {
          translateY: slide.interpolate({
            inputRange: [0, 1],
            outputRange: [MODAL_TRANSLATE_Y_VALUE, 0],
            extrapolate: 'clamp',
          }),
        },
      ],
    }),
  },
  // The loop waits for the end of the slide.
  animateIn: (slide: Animated.Value, progress: Animated.Value) =>
    run(slide, 1, MODAL_ANIMATION_DURATION).start(() =>
      Animated.loop(run(progress, 1, LOADER_ANIMATION_DURATION), {resetBeforeIteration: true}).start(),
    ),
  animateOut: (slide: Animated.Value, onDone: () => void) =>
    run(slide, 0, MODAL_ANIMATION_DURATION).start(onDone),
}
