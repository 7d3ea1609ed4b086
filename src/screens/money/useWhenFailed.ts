import {useEffect, useEffectEvent} from 'react'
import type {ServerActionState} from '@/store/requests/useServerAction'

/** Tells of each failure of a request, unless the screen has gone meanwhile. */
export const useWhenFailed = ({status, error}: ServerActionState, tell: (error: unknown) => void) => {
  const tellNow = useEffectEvent(() => tell(error))
  useEffect(() => {
    if (status === 'failed') tellNow()
  }, [status])
}
