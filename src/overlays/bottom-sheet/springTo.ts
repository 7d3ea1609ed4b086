import {Animated} from 'react-native'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'

/** Springs to its end; is there at once for those who asked their system for less motion. */
export const springTo = (
  value: Animated.Value,
  toValue: number,
  spring?: Partial<Animated.SpringAnimationConfig>,
) =>
  motion.isReduced()
    ? Animated.timing(value, {toValue, duration: 0, useNativeDriver})
    : Animated.spring(value, {...spring, toValue, overshootClamping: true, useNativeDriver})
