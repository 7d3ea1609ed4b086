import {createContext} from 'react'

interface AppSwitchValue {
  hasUserOnboarded: boolean | null
  /** False while the device's storage is still being read. */
  isRead: boolean
  /** Marks the first launch as passed, for good. */
  setUserAsOnboarded: () => void
}

const outside: AppSwitchValue = {hasUserOnboarded: null, isRead: false, setUserAsOnboarded: () => {}}

/** The root switch comes in two generations, and each tells its own first-launch screens. */
export const OlderAppSwitchContext = createContext(outside)
export const NewerAppSwitchContext = createContext(outside)
