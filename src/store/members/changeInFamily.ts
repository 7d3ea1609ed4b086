import {sendOnce} from '../requests/sendOnce'
import type {AppThunk, RootState} from '../types'
import {getMembers} from './actions'

interface Change<Value> {
  /** The card or the member that changes. */
  subject: string
  /** What it changes to. */
  terms: string
  /** Looks at a family that has just been fetched; nothing when the change isn't there. */
  find: (state: RootState) => Value | undefined
}

/** Sends a change that the family's own records show, so that they can tell when its answer is lost. */
export const changeInFamily =
  <Value>({subject, terms, find}: Change<Value>, send: () => Promise<Value>): AppThunk<Promise<Value>> =>
  (dispatch, getState) => {
    const look = async () => {
      const family = await dispatch(getMembers())
      if (!family.ok) throw family.failure
      const value = find(getState())
      return value === undefined ? undefined : {value}
    }
    return sendOnce({subject, terms, watch: () => look}, send)
  }
