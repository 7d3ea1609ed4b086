/*
 * Hands every action's type and payload to the tracking, then passes the action on unchanged.
 */
import type {Middleware} from 'redux'
import {addStoreActionBreadcrumb} from '@/core/tracking/breadcrumbs'
import type {ActionType} from './actionTypes'

/**
 * Answers of these types carry card data, so their payload stays out of the trail.
 */
const WITHOUT_DATA: string[] = [
  'CARDS/GET_CARDS_SUCCESS',
  'CARDS/GET_CARD_DETAILS_SUCCESS',
] satisfies ActionType[]

/** Leaves a trail of what happened, before it happens. */
export const breadcrumbMiddleware: Middleware = () => (next) => (action) => {
  const {type, payload} = action as {type: string; payload?: unknown}
  addStoreActionBreadcrumb(type, WITHOUT_DATA.includes(type) ? undefined : payload)
  return next(action)
}
