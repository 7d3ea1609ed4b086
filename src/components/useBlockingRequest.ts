import {useEffect, useEffectEvent} from 'react'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import type {ServerActionState} from '@/store/requests/useServerAction'
import {useStay} from './useStay'

type Ends = {onDone: () => void; onRefused: (error: unknown, failure: unknown) => void}

/**
 * Covers a page while its request is under way, and leads on unless the page has been left. The loader leaves room for
 * the way back while the request can still be called off, and doesn't stay without end: the page's button is busy, too.
 */
export const useBlockingRequest = (request: ServerActionState, {onDone, onRefused}: Ends) => {
  const {status, isLoading, isFailed, error, failure} = request
  const {isHeld, letGo} = useStay(request)
  useLoaderWhile(isHeld && !request.callOff)

  const goOn = useEffectEvent(() => {
    letGo()
    if (status === 'succeeded') onDone()
    else if (isFailed) onRefused(error, failure)
  })
  useEffect(() => goOn(), [status])

  return {isLoading, isFailed}
}
