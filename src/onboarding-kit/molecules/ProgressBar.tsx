import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {useNativeDriver} from '@/platform/nativeDriver'
import {LinearGradientBox} from '../atoms/LinearGradientBox'

interface ProgressBarProps {
  /** The initial step shows only as long as `step` isn't one that the bar counts. */
  config: {totalSteps: number; initialStep?: number}
  step?: number
}

/** A gradient that comes out from under its cover with each step. */
export const ProgressBar = ({config: {totalSteps, initialStep}, step = 1}: ProgressBarProps) => {
  const [shown, setShown] = useState(initialStep ?? step)
  const width = useScreenWidth()
  const [cover] = useState(() => new Animated.Value(0))
  // Steps that the bar doesn't count leave it as it is.
  if (step !== shown && step >= 1 && step <= totalSteps) setShown(step)

  useEffect(() => {
    const toValue = (width / totalSteps) * shown
    const easing = Easing.inOut(Easing.ease)
    Animated.timing(cover, {toValue, duration: 500, easing, useNativeDriver}).start()
  }, [shown, totalSteps, cover, width])

  return (
    <View
      style={styles.bar}
      accessibilityRole="progressbar"
      accessibilityLabel="Progress"
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={shown}
    >
      <LinearGradientBox
        colors={['yellow', 'green', 'blue']}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        height={6}
        width="100%"
      />
      <Animated.View style={[styles.cover, {transform: [{translateX: cover}]}]} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', bottom: 0, left: 0, right: 0, overflow: 'hidden'},
  cover: {
    ...StyleSheet.absoluteFill,
    height: 6,
    backgroundColor: theme.colors.progressBarEmptySpace,
  },
})
