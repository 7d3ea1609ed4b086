import {changeOnce, type Change} from '../orders/changeOnce'
import type {AppThunk, RootState} from '../types'
import {findInFamily} from './actions'

interface FamilyChange<Value, Before> extends Omit<Change<Value, Before>, 'look' | 'parts'> {
  /** Looks at a family that has just been fetched; nothing when the change isn't there. */
  find: (state: RootState, before: Before) => Value | undefined
}

/** Sends a change that the family's own records show, so that they can tell when its answer is lost. */
export const changeInFamily =
  <Value, Before = undefined>(
    {find, ...change}: FamilyChange<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  (dispatch) => {
    const look = (known: Before) => dispatch(findInFamily((state) => find(state, known)))
    return dispatch(changeOnce({...change, look, parts: ['family', 'card']}, send))
  }
