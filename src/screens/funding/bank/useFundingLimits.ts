import {useEffect} from 'react'
import {getAppConfig} from '@/store/appConfig/actions'
import {getFundingLimitsConfig} from '@/store/appConfig/selectors'
import {useAppDispatch, useAppSelector} from '@/store/hooks'

/** The limits for moving money; asked for again where the application's start brought none. */
export const useFundingLimits = () => {
  const dispatch = useAppDispatch()
  const limits = useAppSelector(getFundingLimitsConfig)
  const isMissing = limits === undefined
  useEffect(() => {
    if (isMissing) void dispatch(getAppConfig())
  }, [isMissing, dispatch])
  return limits
}
