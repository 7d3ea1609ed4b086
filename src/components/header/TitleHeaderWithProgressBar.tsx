/*
 * Builds a flow's header from a white band with a progress line and the title row laid over it.
 * The step comes from useHeaderSteps, which also supplies the back and close handlers for the row.
 * The line keeps a step of its own, which follows the given one and can also be moved through a
 * ref, and each change of it animates the line's width.
 */
import {useEffect, useImperativeHandle, useState, type Ref} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {FlowTitle, type FlowTitleProps} from './FlowTitle'
import {HeaderContainerStyle} from './TitleContent'
import {useHeaderSteps, type TitleHeaderHandle} from './useHeaderSteps'

interface ProgressBarHandle {
  goToNextStep: () => void
  goToPreviousStep: () => void
  goToStep: (step: number) => void
}

interface ProgressBarProps {
  config: {totalSteps: number; initialStep?: number}
  step?: number
  ref?: Ref<ProgressBarHandle>
}

/** The thin line at the top of a flow that grows with its steps. */
const ProgressBar = ({config, step = 1, ref}: ProgressBarProps) => {
  const {totalSteps} = config
  const width = useScreenWidth()
  const [currentStep, setCurrentStep] = useState(step)
  const [given, setGiven] = useState(step)
  // Starts at zero, so on mount the line grows from the left edge to the first step.
  const [length] = useState(() => new Animated.Value(0))
  // A new step from the parent overrides whatever was set through the ref. Comparing with the last
  // given step, not with currentStep, lets a step set through the ref outlast renders in which the
  // parent's value is unchanged.
  if (given !== step) {
    setGiven(step)
    setCurrentStep(step)
  }

  useImperativeHandle(ref, () => ({
    // Stops at the total but never pulls back a step that is already beyond it: with 6 steps, 6
    // stays 6 and 8 stays 8.
    goToNextStep: () => setCurrentStep((current) => Math.min(current + 1, Math.max(current, totalSteps))),
    goToPreviousStep: () => setCurrentStep((current) => Math.max(current - 1, 0)),
    goToStep: setCurrentStep,
  }))

  useEffect(() => {
    // On a screen 360 wide with 6 steps, step 2 gives a line of 120. A change of screen width runs
    // this again.
    const toValue = (width / totalSteps) * currentStep
    // A width can't be driven natively; the bar is 3 pixels of one view, so that costs nothing.
    Animated.timing(length, {toValue, duration: 500, useNativeDriver: false}).start()
  }, [currentStep, totalSteps, length, width])

  return (
    <View
      style={styles.layer}
      accessibilityRole="progressbar"
      accessibilityLabel="Progress"
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
    >
      <Animated.View style={[styles.bar, {width: length}]} />
      <View style={styles.track} />
    </View>
  )
}

const top = metrics.statusBarHeight

export interface TitleHeaderWithProgressBarProps extends FlowTitleProps {
  primaryElementOnPressCallback: () => void
  secondaryElementOnPressCallback?: () => void
  progressBarConfig: {totalSteps: number}
  currentStep: number
  ref?: Ref<TitleHeaderHandle>
}

/** The header of a flow: its title, a way back and out, and how far one has come. */
export const TitleHeaderWithProgressBar = (props: TitleHeaderWithProgressBarProps) => {
  // The step goes to the line, the remaining onBack and onClose to the title row.
  const {step, ...presses} = useHeaderSteps(props)
  return (
    <View>
      <View style={HeaderContainerStyle}>
        <ProgressBar config={props.progressBarConfig} step={step} />
      </View>
      <FlowTitle {...props} {...presses} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {zIndex: 1},
  bar: {position: 'absolute', left: 0, top, height: 3, borderRadius: 3, backgroundColor: 'black'},
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: top + 1.5,
    height: 1,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
})
