/*
 * Answers questions about running and failed calls from the two lists that the requests reducer
 * keeps, by type, member or request id. Types are compared whole, so they must include their
 * phase. The filtered list of failures is remembered per array of types, so callers should pass
 * the same array again, as requestState does; a new one each time means a new result.
 */
import {createSelector} from 'reselect'
import type {CallName} from '../actionTypes'
import type {RootState} from '../types'
import type {RequestAction} from './types'

export const selectRequestLoading = (state: RootState) => state.requests.loading
export const selectRequestErrored = (state: RootState) => state.requests.errored

export const actionStateStackContainsTypes = (actions: readonly RequestAction[], types: readonly string[]) =>
  actions.some(({type}) => types.includes(type))

export const selectLoadingSelectorByActionTypes = (state: RootState, types: readonly string[]) =>
  actionStateStackContainsTypes(state.requests.loading, types)

export const selectHasErroredSelectorByActionTypes = (state: RootState, types: readonly string[]) =>
  actionStateStackContainsTypes(state.requests.errored, types)

/** Each list of types keeps its own result, so that two screens don't redraw each other. */
export const selectErroredSelectorByActionTypes = createSelector(
  [selectRequestErrored, (_state: RootState, types: readonly string[]) => types],
  (errored, types) => errored.filter(({type}) => types.includes(type)),
)

/**
 * Failures are appended, so this finds the oldest one still stored.
 */
export const selectErroredSelectorByActionType = (state: RootState, type: `${CallName}_ERROR`) =>
  state.requests.errored.find((action) => action.type === type)

export const selectIsMemberLoading = (state: RootState, memberId: string) =>
  state.requests.loading.some((action) => action.memberId === memberId)

/**
 * Without an id this matches running calls that carry none themselves.
 */
export const selectRequestLoadingByRequestId = (state: RootState, requestId?: string) =>
  state.requests.loading.some((action) => action.requestId === requestId)

export const selectErroredSelectorByRequestId = (state: RootState, requestId?: string) =>
  state.requests.errored.find((action) => action.requestId === requestId)

/**
 * The newest failure, or undefined when the list is empty.
 */
export const lastError = (state: RootState) => state.requests.errored.at(-1)
