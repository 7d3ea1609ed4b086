import type {Animated, StyleProp, ViewStyle} from 'react-native'

/** Brings a parsed animation document. */
export type LottieSource = () => Promise<{default: object}>

export interface LottiePlayerProps {
  source: LottieSource
  /** 0 to 1. When given, it alone decides which frame shows. */
  progress?: number | Animated.Value | Animated.AnimatedInterpolation<number>
  autoPlay?: boolean
  loop?: boolean
  speed?: number
  style?: StyleProp<ViewStyle>
  /** Not called while looping. */
  onFinish?: () => void
  accessibilityLabel?: string
}
