/*
 * Plays a Lottie document natively once `useDocument` has loaded it, and reports only an end that
 * wasn't a cancellation.
 */
import LottieView from 'lottie-react-native'
import type {AnimationObject} from 'lottie-react-native'
import {Animated, View} from 'react-native'
import type {LottiePlayerProps} from './types'
import {useDocument} from './useDocument'

export type {LottieSource, LottiePlayerProps} from './types'

/**
 * Wrapped so that `progress` can be an animated value, and made once: a new component type per
 * render would mount the player afresh.
 */
const AnimatedLottieView = Animated.createAnimatedComponent(LottieView)

/** On phones the engine is part of the application. */
export const prepareLottie = () => {}

export function LottiePlayer({source, progress, onFinish, loop = true, ...others}: LottiePlayerProps) {
  const document = useDocument(source)
  // Keeps the animation's place in the layout until there is a document.
  if (!document) return <View style={others.style} />
  return (
    <AnimatedLottieView
      {...others}
      source={document as AnimationObject}
      progress={progress as number | undefined}
      loop={loop}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
    />
  )
}
