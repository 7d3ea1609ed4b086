import {createContext} from 'react'

interface IStepFlowContext {
  /** Takes every way back and out away until what it returns is called. */
  hold: () => () => void
}

/** Outside a flow there is nothing to hold. */
export const StepFlowContext = createContext<IStepFlowContext>({hold: () => () => {}})
