/*
 * Draws a row of numbered stages and animates it as the selected key changes.
 * `useProgressStepperState` keeps three animated values for each stage and derives the columns and
 * lines from the screen width; the component binds them to circles, check marks, lines and
 * opacity. A new selection reaches the picture through the hook's effect, which starts animations
 * on those values, while rendering itself just updates what screen readers are told.
 */
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {useEffect, useRef, useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {useNativeDriver} from '@/platform/nativeDriver'
import type {IProgressStepperProps} from './types'

/**
 * The native driver can't animate layout properties such as width, so the values animated here end
 * in a scale, a translation or an opacity.
 */
const timing = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver})

/** A stage completes, or with `isBackwards` is taken up again: its circle, the line after it, and the stage entered or left. */
const NavigationAnimation = (
  circleScale: Animated.Value,
  lineFill: Animated.Value,
  opacity: Animated.Value,
  fillTarget: number,
  isBackwards = false,
) =>
  Animated.parallel([
    timing(circleScale, isBackwards ? 1 : 0),
    timing(lineFill, fillTarget),
    timing(opacity, isBackwards ? 0.3 : 1),
  ])

const OpacityAnimation = (opacity: Animated.Value) => timing(opacity, 1)

/** The check mark grows as the circle shrinks. */
const CompletedIconInterpolation = (circleScale: Animated.Value) => ({
  transform: [
    {scale: circleScale.interpolate({inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp'})},
  ],
})

const CIRCLE = 16
const LABEL = {lineHeight: 12, mt: 5}
/**
 * 16 + 5 + 12 = 33, the height of a circle, the margin and a label of one line. `LABEL` is also
 * spread onto the label's text, which keeps the sum and the drawing in step.
 */
export const PROGRESS_STEPPER_HEIGHT = CIRCLE + LABEL.mt + LABEL.lineHeight
/**
 * Has to equal the row's `px`: the stages are laid out inside that padding, but the lines are
 * placed from the row's outer edge.
 */
const PADDING = 20
const GAP = 10

interface Stage {
  circleScale: Animated.Value
  opacity: Animated.Value
  /** The fill of the line after the stage; the last stage has no line and never shows it. */
  lineFill: Animated.Value
}

/** The stages' moving values: completes the stages before the selected one, then follows each selection. */
const useProgressStepperState = ({steps, selectedKey}: IProgressStepperProps) => {
  const columnWidth = (useScreenWidth() - 2 * PADDING) / steps.length
  // On a screen 360 wide, three steps give columns of 320 / 3 ≈ 106.7 and lines of 106.7 - 16 - 20
  // ≈ 70.7. With many steps the difference could drop below zero, which is no valid width.
  const lineWidth = Math.max(0, columnWidth - CIRCLE - 2 * GAP)
  // Created once, on the first render, so that running animations survive later renders. The keys
  // therefore have to be unique and stay the same while the component is mounted.
  const [stages] = useState(() =>
    Object.fromEntries(
      steps.map(({key}): [string, Stage] => [
        key,
        {
          circleScale: new Animated.Value(1),
          opacity: new Animated.Value(0.3),
          lineFill: new Animated.Value(0),
        },
      ]),
    ),
  )
  const shown = useRef<string | undefined>(undefined)

  useEffect(() => {
    const position = (key: string) => steps.findIndex((step) => step.key === key)
    const complete = (from: Stage, to: Stage) =>
      NavigationAnimation(from.circleScale, from.lineFill, to.opacity, lineWidth)
    // The effect also runs when `steps` or `lineWidth` changes. Comparing with the selection
    // handled last keeps such a run from animating the same step again.
    const before = shown.current
    shown.current = selectedKey
    if (before === selectedKey || !stages[selectedKey]) return
    const selected = stages[selectedKey]
    let animation: Animated.CompositeAnimation
    if (before === undefined) {
      // On the first run the earlier stages complete one after another and the selected one fades
      // in last; starting at the third stage takes 3 × 300 = 900 ms. Each stage is passed as both
      // `from` and `to`, so that its own opacity rises to 1 as well.
      const done = steps.slice(0, position(selectedKey)).map(({key}) => complete(stages[key], stages[key]))
      animation = Animated.sequence([...done, OpacityAnimation(selected.opacity)])
    } else if (position(selectedKey) > position(before)) {
      // Going forwards, the stage being left shrinks its circle and fills its line while the new
      // one becomes opaque.
      animation = complete(stages[before], selected)
    } else {
      // Going back, the selected stage regains its circle and its line empties to 0, while the
      // stage being left fades to 0.3. From the second stage to the first, this undoes the forward
      // step.
      animation = NavigationAnimation(
        selected.circleScale,
        selected.lineFill,
        stages[before].opacity,
        0,
        true,
      )
    }
    animation.start()
  }, [selectedKey, steps, stages, lineWidth])

  return {
    stages,
    columnWidth,
    lineWidth,
    // A line starts `GAP` after the circle's right edge, and the circle is centred in its column.
    // With the widths of 360 and three steps, the first starts at 20 + 53.3 + 8 + 10 ≈ 91.3 and
    // ends at 162, which is 10 before the next circle.
    lineLeft: (index: number) => PADDING + columnWidth * (index + 0.5) + CIRCLE / 2 + GAP,
  }
}

/** Numbered stages joined by lines; a completed one becomes a check mark and fills the line after it. */
export const ProgressStepper = ({steps, selectedKey}: IProgressStepperProps) => {
  const {stages, columnWidth, lineWidth, lineLeft} = useProgressStepperState({steps, selectedKey})
  const current = steps.findIndex(({key}) => key === selectedKey)

  return (
    <Box
      flexDirection="row"
      px={20}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={steps[current]?.label}
      aria-valuemin={1}
      aria-valuemax={steps.length}
      aria-valuenow={current + 1}
    >
      {steps.slice(0, -1).map(({key}, index) => (
        <View key={key} style={[styles.track, {width: lineWidth, left: lineLeft(index)}]}>
          <Animated.View
            style={[
              styles.fill,
              {width: lineWidth, left: -lineWidth, transform: [{translateX: stages[key].lineFill}]},
            ]}
          />
        </View>
      ))}
      {steps.map(({key, label}, index) => {
        const {circleScale, opacity} = stages[key]
        return (
          <Animated.View key={key} style={[styles.step, {width: columnWidth, opacity}]}>
            <View>
              <Animated.View style={[styles.completed, CompletedIconInterpolation(circleScale)]}>
                <Svg source="completedGreenCheckMark" width={CIRCLE} height={CIRCLE} />
              </Animated.View>
              <Animated.View style={[styles.circle, {transform: [{scale: circleScale}]}]}>
                <Text variant="body0-bold" fontSize={9} lineHeight={11} textAlign="center">
                  {index + 1}
                </Text>
              </Animated.View>
            </View>
            <Text variant="body0-bold" fontSize={7} {...LABEL} numberOfLines={1} textAlign="center">
              {label}
            </Text>
          </Animated.View>
        )
      })}
    </Box>
  )
}

/**
 * The fill waits one line width to the left of its track, where `overflow: 'hidden'` conceals it,
 * and slides in as `lineFill` grows. A track's top of 8 - 1.5 = 6.5 centres its height of 3 on the
 * circles. The check mark is absolute so that it shares the circle's place.
 */
const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: CIRCLE / 2 - 1.5,
    height: 3,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: theme.colors.black30,
  },
  fill: {position: 'absolute', top: 0, height: 3, borderRadius: 3, backgroundColor: 'black'},
  step: {alignItems: 'center'},
  completed: {position: 'absolute', zIndex: 1},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: theme.colors.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
