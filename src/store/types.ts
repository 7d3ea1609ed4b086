/*
 * Types the store so that `dispatch` takes either a plain action or a thunk, and gives back the
 * thunk's own result, such as a promise to await.
 */
import type {Store} from 'redux'
import type {StoreAction} from './actionTypes'
import type {rootReducer} from './rootReducer'

export type RootState = ReturnType<typeof rootReducer>
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result
export interface AppDispatch {
  <Result>(thunk: AppThunk<Result>): Result
  (action: StoreAction): StoreAction
}
/**
 * Redux's own `dispatch` type is left out first, so that only the overloads above apply.
 */
export type AppStore = Omit<Store<RootState>, 'dispatch'> & {dispatch: AppDispatch}
