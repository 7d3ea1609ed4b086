import {useEffect, useEffectEvent} from 'react'
import {appState} from '@/platform/appState'

/** Runs whenever the application comes back to the front. */
export const useReturnToApp = (onReturn: () => void) => {
  const back = useEffectEvent(onReturn)
  useEffect(() => {
    let previous = appState.current()
    return appState.subscribe((status) => {
      const isReturn = previous !== 'active' && status === 'active'
      previous = status
      if (isReturn) back()
    })
  }, [])
}
