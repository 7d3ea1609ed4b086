/*
 * Shares the step indicator's height, offset and setters with the components below a provider.
 * Outside one, readers get the default: a height of 0, setters that do nothing, and a single
 * offset common to them all.
 */
import {createContext, useContext} from 'react'
import {Animated} from 'react-native'

export interface IProgressStepperStep {
  key: string
  label: string
}

export interface IProgressStepperProps {
  steps: readonly IProgressStepperStep[]
  selectedKey: string
}

interface IProgressStepperContext {
  /** The drawn indicator's height, 0 while it is hidden. */
  height: number
  setKey: (key: string) => void
  setIsVisible: (isVisible: boolean) => void
  translateY: Animated.Value
}

export const ProgressStepperContext = createContext<IProgressStepperContext>({
  height: 0,
  setKey: () => {},
  setIsVisible: () => {},
  translateY: new Animated.Value(0),
})

export const useProgressStepper = () => useContext(ProgressStepperContext)
