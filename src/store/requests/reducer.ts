import {getRequestType, hasMatchingAction} from './matching'
import {RequestTypes, type RequestAction, type RequestsState} from './types'

export const defaultRequestsState: RequestsState = {loading: [], errored: []}

/** The same list when nothing leaves it, so that its readers stay quiet. */
const without = (list: RequestAction[], action: RequestAction, useRequestId?: boolean) => {
  const rest = list.filter((stored) => !hasMatchingAction(stored, action, useRequestId))
  return rest.length === list.length ? list : rest
}

const change = (state: RequestsState, {loading, errored}: RequestsState) =>
  loading === state.loading && errored === state.errored ? state : {loading, errored}

/** Keeps the running and the failed calls, so that any screen can ask for them. */
export const requests = (state = defaultRequestsState, action: RequestAction): RequestsState => {
  const {loading, errored} = state
  switch (getRequestType(action)) {
    case RequestTypes.START:
      return {loading: [...loading, action], errored: without(errored, action, false)}
    case RequestTypes.SUCCESS:
      return change(state, {loading: without(loading, action), errored})
    case RequestTypes.ERROR:
      return {loading: without(loading, action), errored: [...errored, action]}
    case RequestTypes.CLEAR_ERROR:
      return change(state, {loading, errored: without(errored, action)})
    default:
      return state
  }
}
