import {useState} from 'react'
import {useStore} from 'react-redux'
import {useAppSelector} from '../hooks'
import type {RootState} from '../types'
import type {RequestState} from './requestState'

/**
 * The failure that has come since the caller opened: what failed before is no news there, though it stays on record.
 * Takes the `error` of a `requestState`.
 */
export const useNewFailure = (error: RequestState['error']) => {
  const store = useStore<RootState>()
  const [earlier] = useState(() => store.getState().requests.errored)
  return useAppSelector((state) => error(state, earlier))
}
