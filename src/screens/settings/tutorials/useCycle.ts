import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'

/** A value that runs from 0 to 1 again and again, and starts anew whenever `restartOn` changes. */
export const useCycle = (duration: number, restartOn: unknown) => {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    progress.setValue(0)
    const cycle = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }),
    )
    cycle.start()
    return () => cycle.stop()
  }, [duration, restartOn, progress])
  return progress
}
