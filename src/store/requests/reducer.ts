/*
 * Follows server calls by the last part of their action types: a start adds an entry to loading, a
 * success removes it, and an error moves it to errored. Entries are paired by request id where
 * both actions have one, otherwise by type and member. When nothing changes, the same state object
 * comes back.
 */
import {CLEAR_ERROR, RequestTypes, type RequestAction, type RequestType, type RequestsState} from './types'

const PHASES: Record<string, RequestType> = {
  START: RequestTypes.START,
  SUCCESS: RequestTypes.SUCCESS,
  ERROR: RequestTypes.ERROR,
}

const getRequestType = ({type}: {type: string}): RequestType | undefined =>
  type === CLEAR_ERROR ? RequestTypes.CLEAR_ERROR : PHASES[type.slice(type.lastIndexOf('_') + 1)]

/**
 * 'CARDS/LOCK_START' and 'CARDS/LOCK_ERROR' both give 'CARDS/LOCK'.
 */
const baseTypeOf = (type: string) => type.slice(0, type.lastIndexOf('_'))

/** Whether an action concerns the same request as a stored one. */
const hasMatchingAction = (stored: RequestAction, incoming: RequestAction, useRequestId = true) => {
  if (useRequestId && stored.requestId && incoming.requestId) return stored.requestId === incoming.requestId
  if (baseTypeOf(stored.type) !== baseTypeOf(incoming.type)) return false
  // A stored action without a member matches that call for whichever member comes in.
  return !stored.memberId || stored.memberId === incoming.memberId
}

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
      // A new attempt brings its own request id, so ids are ignored here; by id the earlier
      // failure of the same call would stay.
      return {loading: [...loading, action], errored: without(errored, action, false)}
    case RequestTypes.SUCCESS:
      return change(state, {loading: without(loading, action), errored})
    case RequestTypes.ERROR:
      // The failure is stored even if no start was recorded for it.
      return {loading: without(loading, action), errored: [...errored, action]}
    case RequestTypes.CLEAR_ERROR:
      return change(state, {loading, errored: without(errored, action)})
    default:
      return state
  }
}
