import {use, useEffect, useEffectEvent, useRef} from 'react'
import {PageContext} from '@/routing/screen'
import {useModalSlot} from './ModalContext'

/**
 * Tells once of each failure, when its page shows and nothing else is being read: what fails unseen waits for whoever
 * comes back. `mayTell` takes the page's place where it is told on others, too.
 */
export const useWhenFailed = (failure: unknown, tell: () => void, mayTell?: boolean) => {
  const {isModalOpen} = useModalSlot()
  const isOnPage = use(PageContext)
  const isHeard = (mayTell ?? isOnPage) && !isModalOpen
  const told = useRef<unknown>(undefined)
  const tellNow = useEffectEvent(() => {
    if (!failure || !isHeard || told.current === failure) return
    told.current = failure
    tell()
  })
  useEffect(() => tellNow(), [failure, isHeard])
}
