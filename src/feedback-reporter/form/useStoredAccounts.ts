/*
 * Carries the linked accounts between the global state and the secure store, reading once on mount
 * and writing after each change.
 */
import {useEffect, useEffectEvent} from 'react'
import {useStorage} from '../enabling/useStorage'
import {useGlobalProps, type AuthState} from '../GlobalProps'

/**
 * Missing or broken text gives undefined, and the present accounts then stay.
 */
const parse = (text = ''): AuthState | undefined => {
  try {
    const accounts: unknown = JSON.parse(text)
    return typeof accounts === 'object' && accounts !== null ? accounts : undefined
  } catch {
    return undefined
  }
}

/** Keeps the linked accounts for the next report, in the secure store. */
export const useStoredAccounts = () => {
  const {authState, setAuthState} = useGlobalProps()
  const {getItem, setItem} = useStorage({key: 'FEEDBACK_REPORTER_AUTH_STATE'})

  const load = useEffectEvent(async () => {
    const stored = parse(await getItem())
    if (stored) setAuthState(stored)
  })
  useEffect(() => void load(), [])

  const keep = useEffectEvent(() => {
    // An empty state is not written, so a start without accounts cannot wipe out the stored ones.
    if (Object.keys(authState).length > 0) void setItem(authState)
  })
  useEffect(() => keep(), [authState])
}
