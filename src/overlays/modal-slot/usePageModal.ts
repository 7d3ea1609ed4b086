import {useIsStillShown} from '@/routing/screen'
import {useModalSlot, type OpenModalParams} from './ModalContext'

/** Opens what answers a page, unless people do something else by then. */
export const usePageModal = () => {
  const {openModal} = useModalSlot()
  const isStillShown = useIsStillShown()
  return (modal: OpenModalParams) => {
    if (isStillShown()) openModal(modal)
  }
}
