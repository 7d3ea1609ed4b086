/**
 * One step of the indicator, found by its key.
 */
interface IProgressStepperStep {
  key: string
  label: string
}

export interface IProgressStepperProps {
  steps: readonly IProgressStepperStep[]
  selectedKey: string
}
