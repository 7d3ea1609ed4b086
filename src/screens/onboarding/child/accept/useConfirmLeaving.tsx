/*
 * Holds back a navigation away from a sign-up page until the user has confirmed it in a modal, and
 * then lets that same navigation proceed.
 */
import {useBeforeRemove} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useClosedWithPage} from '@/overlays/modal-slot/useClosedWithPage'

const NAME = 'Confirm exiting'

/** Asks before the sign-up is left from this page. */
export const useConfirmLeaving = (isPageShowing: boolean) => {
  const {openModal} = useModalSlot()
  useClosedWithPage(NAME, isPageShowing)
  useBeforeRemove(({stop, proceed}) => {
    // A page that is mounted but not showing lets the move through, so hidden steps don't ask as
    // well.
    if (!isPageShowing) return
    stop()
    openModal({
      name: NAME,
      component: (
        <ConfirmationModal
          title="Leave"
          body="Are you sure? Leaving will erase all personal information previously provided."
          onSuccess={proceed}
        />
      ),
    })
  })
}
