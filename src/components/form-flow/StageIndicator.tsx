import {useEffect, type ReactNode} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {PROGRESS_STEPPER_HEIGHT} from '../progress-stepper/ProgressStepper'
import type {FormFlowStep} from './types'
import {SLIDE} from './usePager'

const PADDING_TOP = 20
/** What a page with a stage leaves free at its top. */
export const STAGE_ROOM = PADDING_TOP + PROGRESS_STEPPER_HEIGHT

/** The stage that stands above each page: a step's own, or that of the one before it, until a step hides it. */
export const stagesOf = (steps: readonly FormFlowStep[]) => {
  let stage: string | undefined
  let isShown = false
  return steps.map(({progressKey, showProgressStepper}) => {
    stage = progressKey ?? stage
    isShown = showProgressStepper ?? (isShown || progressKey !== undefined)
    return isShown ? stage : undefined
  })
}

interface StageIndicatorProps {
  /** Where the pager stands: between two numbers while a page is turned. */
  position: Animated.Value
  isMoving: boolean
  /** How far the page in front is scrolled. */
  scrolled: Animated.Value
  stages: readonly (string | undefined)[]
  width: number
  children: ReactNode
}

/** Comes with the first page that has a stage, goes with the last, and stays while the pages between them are turned. */
export const StageIndicator = ({
  position,
  isMoving,
  scrolled,
  stages,
  width,
  children,
}: StageIndicatorProps) => {
  // The next page starts at its top.
  useEffect(() => {
    if (isMoving) Animated.timing(scrolled, {toValue: 0, ...SLIDE, useNativeDriver}).start()
  }, [isMoving, scrolled])

  const first = stages.findIndex((stage) => stage !== undefined)
  const translateX = position.interpolate({
    inputRange: stages.map((_, index) => index),
    outputRange: stages.map((stage, index) => (stage ? 0 : index < first ? width : -width)),
  })
  const translateY = Animated.multiply(scrolled, -1)

  return (
    <Animated.View
      // It lies above the page, which is scrolled from there too.
      pointerEvents="none"
      style={[styles.indicator, {transform: [{translateX}, {translateY}]}]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  indicator: {position: 'absolute', top: 0, left: 0, right: 0, paddingTop: PADDING_TOP, zIndex: 1},
})
