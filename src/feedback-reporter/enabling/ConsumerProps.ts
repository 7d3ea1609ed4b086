import {createContext} from 'react'

/** Whether the feedback reporter is on, on this device. */
export interface DUZAPermission {
  isEnabled: boolean
  /** ISO 8601, in UTC; absent: it never ends. */
  expires?: string
}

export const INITIAL_DUZA_PERMISSION: DUZAPermission = {isEnabled: false}

/** Whether the permission holds at this moment. */
export const isOn = ({isEnabled, expires}: DUZAPermission) =>
  isEnabled && (expires === undefined || Date.now() <= Date.parse(expires))

/** Stands around the whole application; `isEnabled` is false once the permission has expired. */
export const ConsumerProps = createContext<{
  DUZAPermission: DUZAPermission
  setDUZAPermission: (permission: DUZAPermission) => void
}>({DUZAPermission: INITIAL_DUZA_PERMISSION, setDUZAPermission: () => {}})
