import type {Action} from 'redux'
import type {ThunkAction, ThunkDispatch} from 'redux-thunk'
import type {rootReducer} from './rootReducer'

export type RootState = ReturnType<typeof rootReducer>
/** Any action record: its fields depend on its type. */
export type AnyAction = Action<string> & Record<string, unknown>
export type AppDispatch = ThunkDispatch<RootState, undefined, AnyAction>
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AnyAction>
