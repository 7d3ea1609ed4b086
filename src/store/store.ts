import {applyMiddleware, compose, legacy_createStore as createStore, type Store} from 'redux'
import {thunk} from 'redux-thunk'
import {createRecordingEnhancer} from '@/feedback-reporter/recorder/recorder'
import {analyticsMiddleware} from '@/services/analytics/analyticsMiddleware'
import {batchingEnhancer} from './batch'
import {breadcrumbMiddleware} from './breadcrumbMiddleware'
import {onRenewalFailed} from './http/client'
import {persistStorage} from './persistence'
import {rootReducer} from './rootReducer'
import {logoutUser} from './session/actions'
import type {AnyAction, AppDispatch, RootState} from './types'

export type AppStore = Omit<Store<RootState, AnyAction>, 'dispatch'> & {dispatch: AppDispatch}

export const createAppStore = () => {
  const enhancers = compose(
    batchingEnhancer,
    applyMiddleware(thunk, breadcrumbMiddleware, analyticsMiddleware),
    createRecordingEnhancer(),
  ) as typeof batchingEnhancer
  const store = createStore(rootReducer, undefined, enhancers) as unknown as AppStore
  const hasReadStorage = persistStorage(store as unknown as Parameters<typeof persistStorage>[0])
  onRenewalFailed(() => store.dispatch(logoutUser(false)))
  return {store, hasReadStorage}
}

/** The one store, and the moment at which the device's flags have been read back. */
export const {store, hasReadStorage} = createAppStore()
