/*
 * Links a page to the capture kit through events: initializeCapture starts the kit for one
 * docType, and the outcome arrives at the subscriptions, not in the returned promise.
 */
import {useEffect, useEffectEvent} from 'react'
import {MiSnap, type MiSnapCaptureResult} from '@/platform/documentCapture'
import {MiSnapEvents} from '@/platform/documentCapture/MiSnapDocTypes'

interface Callbacks {
  successEventCallback: (result: MiSnapCaptureResult) => void
  cancelEventCallback?: (payload?: unknown) => void
}

/** Hears the capture kit for as long as the page is mounted. */
export const useMiSnap = ({successEventCallback, cancelEventCallback}: Callbacks) => {
  // Effect events see the callbacks of the latest render, so the subscriptions below can be made
  // once and still not call stale ones. A success without a result is dropped.
  const succeed = useEffectEvent((result?: MiSnapCaptureResult) => result && successEventCallback(result))
  const cancel = useEffectEvent((payload?: unknown) => cancelEventCallback?.(payload))

  useEffect(() => {
    const subscriptions = [
      MiSnap.subscribe(MiSnapEvents.CANCEL, (payload) => cancel(payload)),
      MiSnap.subscribe(MiSnapEvents.SUCCESS, (result) => succeed(result)),
    ]
    return () => subscriptions.forEach((end) => end())
  }, [])

  return {initializeCapture: (docType: string) => MiSnap.initilizeMiSnap(docType)}
}
