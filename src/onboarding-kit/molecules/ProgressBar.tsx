/*
 * Draws progress by sliding a plain cover to the right, off a gradient that lies still beneath it.
 * The step from the props is first checked against the total and kept in state; a change of that
 * state, of the total or of the screen width then starts an animation of the cover. The gradient
 * itself takes names from the palette and turns them into colours before it draws.
 */
import {type StyleProp, type ViewStyle, Animated, Easing, StyleSheet, View} from 'react-native'
import {useEffect, useState} from 'react'
import {resolveStyle} from '@/design-system/style/resolveStyle'
import type {BoxStyleProps} from '@/design-system/style/styleProps'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {Gradient, type GradientProps} from '@/platform/gradient'
import {useNativeDriver} from '@/platform/nativeDriver'
import {colors as palette} from '@/design-system/theme/baseTheme'

type PaletteName = keyof typeof palette

interface LinearGradientBoxProps extends BoxStyleProps, Omit<GradientProps, 'colors' | 'style'> {
  /**
   * At least two names, since a gradient needs a start and an end.
   */
  colors: readonly [PaletteName, PaletteName, ...PaletteName[]]
  style?: StyleProp<ViewStyle>
}

/** A box filled with a gradient between colours of the palette. */
export const LinearGradientBox = ({colors, style, ...props}: LinearGradientBoxProps) => {
  // Mapping loses the guarantee of two entries, so the first two are taken out and the list is put
  // together again from them.
  const [first, second, ...more] = colors.map((name) => palette[name])
  const own = resolveStyle(props)
  return <Gradient {...own.rest} colors={[first, second, ...more]} style={[own.style, style]} />
}

interface ProgressBarProps {
  /** The initial step shows only as long as `step` isn't one that the bar counts. */
  config: {totalSteps: number; initialStep?: number}
  step?: number
}

/** A gradient that comes out from under its cover with each step. */
export const ProgressBar = ({config: {totalSteps, initialStep}, step = 1}: ProgressBarProps) => {
  // Setting this during render can't loop: right after it, `step` equals `shown` and the condition
  // below is false.
  const [shown, setShown] = useState(initialStep ?? step)
  const width = useScreenWidth()
  const [cover] = useState(() => new Animated.Value(0))
  // Steps that the bar doesn't count leave it as it is.
  if (step !== shown && step >= 1 && step <= totalSteps) setShown(step)

  useEffect(() => {
    // The distance that the cover has moved, and so the width of gradient in view: at a width of
    // 400 with 5 steps, step 2 gives 400 / 5 * 2 = 160, and step 5 gives 400, the whole width. The
    // bar hides its overflow, so the part pushed out on the right isn't seen.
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
