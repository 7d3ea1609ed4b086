import {useEffect, useEffectEvent, useRef} from 'react'
import {useModalSlot} from './ModalContext'

/**
 * Tells once of each failure that it is given, when nothing else is being read. A page gives it only while that shows:
 * what fails unseen waits for whoever comes back.
 */
export const useWhenFailed = (failure: unknown, tell: () => void) => {
  const {isModalOpen} = useModalSlot()
  const told = useRef<unknown>(undefined)
  const tellNow = useEffectEvent(() => {
    if (!failure || isModalOpen || told.current === failure) return
    told.current = failure
    tell()
  })
  useEffect(() => tellNow(), [failure, isModalOpen])
}
