import {changeOnce, type Change} from '../orders/changeOnce'
import type {AppThunk, RootState} from '../types'
import {findInFamily} from './actions'

interface FamilyChange<Value, Before> extends Omit<Change<Value, Before>, 'note' | 'look' | 'parts'> {
  /** What tells new from old in a family, where the change itself doesn't. */
  read?: (state: RootState) => Before
  /** Looks at a family that has just been fetched; nothing when the change isn't there. */
  find: (state: RootState, before: Before) => Value | undefined
}

/** Sends a change that the family's own records show, so that they can tell when its answer is lost. */
export const changeInFamily =
  <Value, Before = undefined>(
    {read, find, ...change}: FamilyChange<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  (dispatch, getState) => {
    const note = read && (() => read(getState()))
    const look = (known: Before) => dispatch(findInFamily((state) => find(state, known)))
    return dispatch(changeOnce({...change, note, look, parts: ['family', 'card']}, send))
  }
