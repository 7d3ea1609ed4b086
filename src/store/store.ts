import {type Middleware, applyMiddleware, compose, legacy_createStore as createStore} from 'redux'
import {thunk} from 'redux-thunk'
import {addStoreActionBreadcrumb} from '@/core/tracking/breadcrumbs'
import {createRecordingEnhancer} from '@/feedback-reporter/recorder/recorder'
import {analyticsMiddleware} from './analyticsMiddleware'
import type {ActionType} from './actionTypes'
import {batchingEnhancer} from './batch'
import {onRenewalFailed} from './http/renewal'
import {persistStorage} from './persistence'
import {rootReducer} from './rootReducer'
import {logoutUser} from './session/actions'
import type {AppStore} from './types'

const WITHOUT_DATA: string[] = [
  'CARDS/GET_CARDS_SUCCESS',
  'CARDS/GET_CARD_DETAILS_SUCCESS',
] satisfies ActionType[]

/** Leaves a trail of what happened, before it happens. */
const breadcrumbMiddleware: Middleware = () => (next) => (action) => {
  const {type, payload} = action as {type: string; payload?: unknown}
  addStoreActionBreadcrumb(type, WITHOUT_DATA.includes(type) ? undefined : payload)
  return next(action)
}

/** Development's tools may look in; in a release they would show card details to any browser extension. */
const composeEnhancers = (): typeof compose => {
  const {__REDUX_DEVTOOLS_EXTENSION_COMPOSE__: withTools} = globalThis as {
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: typeof compose
  }
  return (__DEV__ && withTools) || compose
}

export const createAppStore = () => {
  const enhancers = composeEnhancers()(
    batchingEnhancer,
    applyMiddleware(thunk, breadcrumbMiddleware, analyticsMiddleware),
    createRecordingEnhancer(),
  ) as typeof batchingEnhancer
  const store = createStore(rootReducer, undefined, enhancers) as unknown as AppStore
  const hasReadStorage = persistStorage(store)
  onRenewalFailed(() => store.dispatch(logoutUser(false)))
  return {store, hasReadStorage}
}

/** The one store, and the moment at which the device's flags have been read back. */
export const {store, hasReadStorage} = createAppStore()
