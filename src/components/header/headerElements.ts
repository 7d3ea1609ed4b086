import type {FormFlowStep} from '../form-flow/types'

interface HeaderElementsInput {
  step: FormFlowStep
  pageNumber: number
  totalSteps: number
  showHeaderNav: boolean
}

/** Back and close stand on every step but the last counted one, unless the step itself decides. */
export const headerElements = ({step, pageNumber, totalSteps, showHeaderNav}: HeaderElementsInput) => {
  const isNotLast = pageNumber + 1 !== totalSteps
  const decide = (own?: boolean) => (showHeaderNav && own !== undefined ? own : isNotLast)
  return {
    showPrimaryElement: decide(step.showPrimaryElement),
    showSecondaryElement: decide(step.showSecondaryElement),
  }
}
