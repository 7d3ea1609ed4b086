import type {CallName} from '../actionTypes'
import type {RootState} from '../types'
import {
  selectErroredSelectorByActionTypes,
  selectHasErroredSelectorByActionTypes,
  selectLoadingSelectorByActionTypes,
} from './selectors'
import type {RequestAction} from './types'

/**
 * How server actions stand, for screens that didn't send them; one that did follows its own with `useServerAction`.
 * Takes the actions' types without their phase.
 */
export const requestState = (...types: CallName[]) => {
  const loadingTypes = types.map((type) => `${type}_START`)
  const errorTypes = types.map((type) => `${type}_ERROR`)
  return {
    loadingTypes,
    errorTypes,
    isLoading: (state: RootState) => selectLoadingSelectorByActionTypes(state, loadingTypes),
    hasFailed: (state: RootState) => selectHasErroredSelectorByActionTypes(state, errorTypes),
    /** The first failure that nobody has cleared; for a screen that counts only new ones, see `useNewFailure`. */
    error: (state: RootState, earlier: readonly RequestAction[] = []) =>
      state.requests.errored.find(
        (failure) => errorTypes.includes(failure.type) && !earlier.includes(failure),
      ),
    errors: (state: RootState) => selectErroredSelectorByActionTypes(state, errorTypes),
  }
}

export type RequestState = ReturnType<typeof requestState>
