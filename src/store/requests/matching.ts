/*
 * Reads the phase of a request from the end of its action type and tells whether two actions
 * belong to the same call.
 */
import {CLEAR_ERROR, RequestTypes, type RequestAction, type RequestType} from './types'

const PHASES: Record<string, RequestType> = {
  START: RequestTypes.START,
  SUCCESS: RequestTypes.SUCCESS,
  ERROR: RequestTypes.ERROR,
}

/**
 * 'CARDS/LOCK_START' gives START; a type with another ending gives undefined.
 */
export const getRequestType = ({type}: {type: string}): RequestType | undefined =>
  type === CLEAR_ERROR ? RequestTypes.CLEAR_ERROR : PHASES[type.slice(type.lastIndexOf('_') + 1)]

const baseTypeOf = (type: string) => type.slice(0, type.lastIndexOf('_'))

/** Whether an action concerns the same request as a stored one. */
export const hasMatchingAction = (stored: RequestAction, incoming: RequestAction, useRequestId = true) => {
  // Two ids settle it alone; otherwise type and member decide.
  if (useRequestId && stored.requestId && incoming.requestId) return stored.requestId === incoming.requestId
  if (baseTypeOf(stored.type) !== baseTypeOf(incoming.type)) return false
  return !stored.memberId || stored.memberId === incoming.memberId
}
