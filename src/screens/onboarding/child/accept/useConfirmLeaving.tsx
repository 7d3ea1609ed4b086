import {useBeforeRemove} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'

/** Asks before the sign-up is left from this page. */
export const useConfirmLeaving = (isPageShowing: boolean) => {
  const {openModal} = useModalSlot()
  useBeforeRemove(({stop, proceed}) => {
    if (!isPageShowing) return
    stop()
    openModal({
      name: 'Confirm exiting',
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
