import {useEffect, useEffectEvent, useRef} from 'react'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import type {ServerActionState} from '@/store/requests/useServerAction'

/** Tells of each failure of a request once nothing else is being read, unless the screen has gone meanwhile. */
export const useWhenFailed = (
  {status, error, failure}: ServerActionState,
  tell: (error: unknown, failure: unknown) => void,
) => {
  const {isModalOpen} = useModalSlot()
  const told = useRef<unknown>(undefined)
  const tellNow = useEffectEvent(() => {
    if (isModalOpen || told.current === failure) return
    told.current = failure
    tell(error, failure)
  })
  useEffect(() => {
    if (status === 'failed') tellNow()
  }, [status, isModalOpen])
}
