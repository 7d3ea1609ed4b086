import {useEffect, useState} from 'react'
import {Animated, type ViewProps} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {useLessMotion} from '@/platform/motion/useLessMotion'

/** What a child should notice appears with a bounce, once; with less motion it is simply there. */
export const PopIn = ({delay = 0, style, ...props}: ViewProps & {delay?: number}) => {
  const isCalm = useLessMotion()
  const [scale] = useState(() => new Animated.Value(isCalm ? 1 : 0))

  useEffect(() => {
    const bounce = Animated.spring(scale, {
      toValue: 1,
      delay,
      tension: 120,
      friction: 6,
      isInteraction: false,
      useNativeDriver,
    })
    bounce.start()
    return () => bounce.stop()
  }, [scale, delay])

  return <Animated.View {...props} style={[style, {transform: [{scale}]}]} />
}
