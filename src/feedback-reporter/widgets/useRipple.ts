import {useState} from 'react'
import {Animated} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'

interface Ripple {
  /** How far it spreads, and how dark it gets. */
  scale: number
  opacity: number
  /** Of each of its three steps. */
  duration: number
}

/** Spreads, fades and shrinks again unseen. */
export const useRipple = ({duration, ...spread}: Ripple) => {
  const [scale] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))
  const move = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, {toValue, duration, useNativeDriver})
  return {
    scale,
    opacity,
    /** A ripple that is overtaken by the next press never fades. */
    start: (onFaded?: () => void) =>
      Animated.sequence([
        Animated.parallel([move(scale, spread.scale), move(opacity, spread.opacity)]),
        move(opacity, 0),
      ]).start(({finished}) => {
        if (!finished) return
        onFaded?.()
        move(scale, 0).start()
      }),
  }
}
