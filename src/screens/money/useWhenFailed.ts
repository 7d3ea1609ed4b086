import {useEffect, useEffectEvent} from 'react'
import type {ServerActionState} from '@/store/requests/useServerAction'

/** Tells of each failure of a request, unless the screen has gone meanwhile. */
export const useWhenFailed = (
  {status, error, failure}: ServerActionState,
  tell: (error: unknown, failure: unknown) => void,
) => {
  const tellNow = useEffectEvent(() => tell(error, failure))
  useEffect(() => {
    if (status === 'failed') tellNow()
  }, [status])
}
