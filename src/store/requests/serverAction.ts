import {createUuid} from '@/platform/uuid'
import {bodyOf} from '../http/RequestFailure'
import {countSignOuts} from '../http/tokens'
import {CalledOff, unknownEndOf} from '../orders/fate'
import type {CallName, Calls, StoreAction} from '../actionTypes'
import type {AppDispatch} from '../types'
import type {ErrorModalType, RequestAction} from './types'

/** How a server action ended. It never throws: whoever dispatched it may look at this, or at the store. */
export type Outcome<Value = unknown> =
  {ok: true; value: Value} | {ok: false; error: unknown; failure: unknown}

export interface CallDescription<Name extends CallName> {
  type: Name
  requestId?: string
  memberId?: string
  /** Tells of the failure. */
  modal?: ErrorModalType
  /** Further fields of the start and the failure, by which screens find them. */
  fields?: Pick<RequestAction, 'taskInstanceId'>
  /** What the failed action carries: the answer's body where there is one, unless this says otherwise. */
  errorOf?: (failure: unknown) => unknown
  /** Runs beside the failure, before it is stored. */
  onFailure?: (failure: unknown) => void
}

export const freshId = () => createUuid()

/** For actions whose failure is stored whole, though the back end sent a body. */
export const wholeFailure = (failure: unknown) => failure
export const failureRecord = (failure: unknown) => ({error: failure})

/** For a success that carries the call's value as it is. */
export const asPayload = <Value>(payload: Value) => ({payload})

/** For what isn't kept among the requests: only whoever asked for it hears how it ended. */
export const untracked = async <Value>(call: Promise<Value>): Promise<Outcome<Value>> => {
  try {
    return {ok: true, value: await call}
  } catch (failure) {
    return {ok: false, error: bodyOf(failure), failure}
  }
}

/**
 * The steps of every call to the back end: start, call, success or failure, each told to the store.
 * `call` returns the value for the caller; `success` makes of it what the success action carries, and
 * returns false when `call` has told the store of the success itself.
 */
export const track = async <Name extends CallName, Value>(
  dispatch: AppDispatch,
  {type, requestId, memberId, modal, fields, errorOf = bodyOf, onFailure}: CallDescription<Name>,
  call: () => Promise<Value>,
  success: (value: Value) => Calls[Name] | false,
): Promise<Outcome<Value>> => {
  const ids = {...(requestId !== undefined && {requestId}), ...(memberId !== undefined && {memberId})}
  const signOutsBefore = countSignOuts()
  /** The compiler doesn't know which action's name this is; what it carries has been checked by then. */
  const tell = (phase: 'START' | 'SUCCESS' | 'ERROR', carried?: Calls[Name] | Partial<RequestAction>) =>
    dispatch({type: `${type}_${phase}`, ...ids, ...carried} as StoreAction)
  try {
    tell('START', fields)
    const value = await call()
    const carried = success(value)
    if (carried !== false) tell('SUCCESS', carried)
    return {ok: true, value}
  } catch (failure) {
    onFailure?.(failure)
    const error = errorOf(failure)
    // Whoever signed out or called it off meanwhile hears no more of it.
    const isHeard = countSignOuts() === signOutsBefore && !(failure instanceof CalledOff)
    tell('ERROR', {...fields, error, ...(isHeard && modal && {modal, unknownEnd: unknownEndOf(failure)})})
    return {ok: false, error: bodyOf(failure), failure}
  }
}
