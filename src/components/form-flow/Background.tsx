import {useEffect, useState} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {useNativeDriver} from '@/platform/nativeDriver'
import {SLIDE} from './usePager'

interface BackgroundProps {
  source: SvgName
  /** How much of the window the pages leave free at its foot. */
  room: number
}

/** A drawing at the foot of the window, which yields to a page that reaches it, already while that one comes. */
export const Background = ({source, room}: BackgroundProps) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const [height, setHeight] = useState(0)
  const fits = height > 0 && height <= room
  useEffect(() => {
    Animated.timing(opacity, {toValue: fits ? 1 : 0, ...SLIDE, useNativeDriver}).start()
  }, [opacity, fits])
  return (
    <Animated.View
      style={[styles.background, {opacity}]}
      pointerEvents="none"
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
    >
      <Svg source={source} width="100%" />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  background: {position: 'absolute', left: 0, right: 0, bottom: 0},
})
