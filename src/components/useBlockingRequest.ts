import {useEffect, useEffectEvent} from 'react'
import type {ServerActionState} from '@/store/requests/useServerAction'
import {useCoveredPage} from './useCoveredPage'

type Ends = {onDone: () => void; onRefused: (error: unknown, failure: unknown) => void}

/** Covers a page while its request is under way, and leads on unless the page has been left. Its button is busy, too. */
export const useBlockingRequest = (request: ServerActionState, {onDone, onRefused}: Ends) => {
  const {status, isLoading, isFailed, error, failure} = request
  const letGo = useCoveredPage(request)

  const goOn = useEffectEvent(() => {
    if (isLoading) return
    letGo()
    if (status === 'succeeded') onDone()
    else if (isFailed) onRefused(error, failure)
  })
  useEffect(() => goOn(), [status])

  return {isLoading, isFailed}
}
