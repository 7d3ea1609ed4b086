import LottieView from 'lottie-react-native'
import type {AnimationObject} from 'lottie-react-native'
import {Animated} from 'react-native'
import type {LottiePlayerProps} from './types'

export type {LottieDocument, LottiePlayerProps} from './types'

const AnimatedLottieView = Animated.createAnimatedComponent(LottieView)

export function LottiePlayer({source, progress, onFinish, loop = true, ...others}: LottiePlayerProps) {
  return (
    <AnimatedLottieView
      {...others}
      source={source as AnimationObject}
      progress={progress as number | undefined}
      loop={loop}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
    />
  )
}
