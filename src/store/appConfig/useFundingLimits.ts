import {useEffect} from 'react'
import {useAppDispatch, useAppSelector} from '../hooks'
import {getAppConfig} from './actions'
import {getFundingLimitsConfig} from './selectors'

/** The limits for moving money; asked for again where the application's start brought none. */
export const useFundingLimits = () => {
  const dispatch = useAppDispatch()
  const limits = useAppSelector(getFundingLimitsConfig)
  const isMissing = !limits
  useEffect(() => {
    if (isMissing) void dispatch(getAppConfig())
  }, [isMissing, dispatch])
  return limits
}
