import {createContext} from 'react'

export interface AppSwitchValue {
  hasUserOnboarded: boolean | null
  /** Marks the first launch as passed, for good. */
  setUserAsOnboarded: () => void
}

const outside: AppSwitchValue = {hasUserOnboarded: null, setUserAsOnboarded: () => {}}

/** The root switch comes in two generations, and each tells its own first-launch screens. */
export const OlderAppSwitchContext = createContext(outside)
export const NewerAppSwitchContext = createContext(outside)
