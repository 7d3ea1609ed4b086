/*
 * Turns a list of steps and a selected key into animated values for each stage and the measures of
 * the lines between them. An effect compares the key with the one it handled last and starts an
 * opening run, a step forwards or a step back. The caller only has to bind the returned values to
 * its views.
 */
import {useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {NavigationAnimation, OpacityAnimation} from './animations'
import type {IProgressStepperProps} from './ProgressStepperContext'

export const CIRCLE = 16
const PADDING = 20
const GAP = 10

interface Stage {
  circleScale: Animated.Value
  opacity: Animated.Value
  /** The fill of the line after the stage; the last stage has no line and never shows it. */
  lineFill: Animated.Value
}

/** The stages' moving values: completes the stages before the selected one, then follows each selection. */
export const useProgressStepperState = ({steps, selectedKey}: IProgressStepperProps) => {
  const columnWidth = (useScreenWidth() - 2 * PADDING) / steps.length
  // At a width of 390, five steps give columns of 70 and lines of 70 - 16 - 20 = 34.
  const lineWidth = Math.max(0, columnWidth - CIRCLE - 2 * GAP)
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
  // A ref and not state, since noting the handled selection must not cause another render.
  // Undefined marks the first run.
  const shown = useRef<string | undefined>(undefined)

  useEffect(() => {
    const position = (key: string) => steps.findIndex((step) => step.key === key)
    const complete = (from: Stage, to: Stage) =>
      NavigationAnimation(from.circleScale, from.lineFill, to.opacity, lineWidth)
    const before = shown.current
    shown.current = selectedKey
    if (before === selectedKey || !stages[selectedKey]) return
    const selected = stages[selectedKey]
    let animation: Animated.CompositeAnimation
    if (before === undefined) {
      // `slice` leaves out the selected stage, so the first stage has nothing to complete and just
      // fades in.
      const done = steps.slice(0, position(selectedKey)).map(({key}) => complete(stages[key], stages[key]))
      animation = Animated.sequence([...done, OpacityAnimation(selected.opacity)])
    } else if (position(selectedKey) > position(before)) {
      animation = complete(stages[before], selected)
    } else {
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
    // For index 1 at those widths: 20 + 105 + 8 + 10 = 143. The line ends at 177, again 10 short
    // of the next circle, whose left edge is at 187.
    lineLeft: (index: number) => PADDING + columnWidth * (index + 0.5) + CIRCLE / 2 + GAP,
  }
}
