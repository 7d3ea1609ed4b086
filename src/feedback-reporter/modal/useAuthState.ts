/*
 * Holds the accounts in component state; a given part is merged, so accounts it doesn't name stay.
 */
import {useState} from 'react'
import type {AuthState} from '../GlobalProps'

export const useAuthState = () => {
  const [authState, setState] = useState<AuthState>({})
  return {authState, setAuthState: (part: AuthState) => setState((before) => ({...before, ...part}))}
}
