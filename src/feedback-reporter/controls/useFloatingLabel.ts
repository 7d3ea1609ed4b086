import {useState} from 'react'
import {Animated} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'

/** A label that lies over an empty field and makes room for a value. */
export const useFloatingLabel = () => {
  const [height] = useState(() => new Animated.Value(0))
  const between = (resting: number, floating: number) =>
    height.interpolate({inputRange: [0, 1], outputRange: [resting, floating]})
  return {
    labelStyle: {transform: [{translateY: between(0, -28.5)}, {scale: between(1, 0.9)}]},
    float: (isUp: boolean) =>
      Animated.timing(height, {toValue: isUp ? 1 : 0, duration: 150, useNativeDriver}).start(),
  }
}
