/*
 * Works out the step a header displays and guards its two presses against a page that is still
 * turning. The displayed step follows currentStep but can run ahead of it through the ref, while
 * the back press goes by currentStep itself.
 */
import {useImperativeHandle, useState, type Ref} from 'react'
import {goBack} from '@/routing/navigation'
import {isPageMoving} from '@/routing/pageMoves'

export interface TitleHeaderHandle {
  goToLastStep: () => void
}

interface HeaderStepsInput {
  currentStep: number
  progressBarConfig: {totalSteps: number}
  primaryElementOnPressCallback: () => void
  secondaryElementOnPressCallback?: () => void
  ref?: Ref<TitleHeaderHandle>
}

/** The step that a flow's header shows, and what its back and close elements do. */
export const useHeaderSteps = ({
  currentStep,
  progressBarConfig: {totalSteps},
  primaryElementOnPressCallback,
  secondaryElementOnPressCallback,
  ref,
}: HeaderStepsInput) => {
  const [step, setStep] = useState(currentStep)
  const [given, setGiven] = useState(currentStep)
  if (given !== currentStep) {
    setGiven(currentStep)
    setStep(currentStep)
  }

  // The last step stays displayed until currentStep next changes.
  useImperativeHandle(ref, () => ({goToLastStep: () => setStep(totalSteps)}))

  const onBack = () => {
    if (isPageMoving()) return
    // Steps count from 1, so this leaves the screen from the first page; the callback runs in
    // either case.
    if (currentStep === 1) goBack()
    primaryElementOnPressCallback()
  }

  const onClose = () => {
    if (isPageMoving()) return
    if (secondaryElementOnPressCallback) secondaryElementOnPressCallback()
    else goBack()
  }

  return {step, onBack, onClose}
}
