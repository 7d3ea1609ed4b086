import {useEffect, useEffectEvent} from 'react'
import {appState} from '@/platform/appState'
import {getAppConfig} from '@/store/appConfig/actions'
import {useAppDispatch} from '@/store/hooks'

const APP_STATE_ACTIVE = 'active'

/** Fetches the server's configuration again at every return to the application. */
export const useGetAppConfigOnOpen = (onFetched: () => void) => {
  const dispatch = useAppDispatch()
  const fetchAgain = useEffectEvent(async () => {
    await dispatch(getAppConfig())
    onFetched()
  })

  useEffect(() => {
    let previous = appState.current()
    return appState.subscribe((status) => {
      const isReturn = previous !== APP_STATE_ACTIVE && status === APP_STATE_ACTIVE
      previous = status
      if (isReturn) fetchAgain()
    })
  }, [])
}
