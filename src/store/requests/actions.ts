/*
 * Makes the action that takes a request's failures off the list.
 */
import {CLEAR_ERROR} from './types'

export const requestClearErrorAction = (requestId?: string) => ({type: CLEAR_ERROR, requestId}) as const
