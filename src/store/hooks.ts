import {useDispatch, useSelector, useStore} from 'react-redux'
import type {Store} from 'redux'
import type {AnyAction, AppDispatch, RootState} from './types'

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
/** For what has to know the newest state between two draws. */
export const useAppStore = useStore.withTypes<
  Omit<Store<RootState, AnyAction>, 'dispatch'> & {dispatch: AppDispatch}
>()
