import {useEffect, useEffectEvent} from 'react'
import {useModalSlot} from './ModalContext'

/** A question about leaving a page goes with that page: an answer may lead on while it is asked. */
export const useClosedWithPage = (name: string, page: unknown) => {
  const {closeModal} = useModalSlot()
  const close = useEffectEvent(() => closeModal({name, overridInteractionManager: true}))
  useEffect(() => () => close(), [page])
}
