import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {failureModal} from '@/overlays/modal-contents/failureModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {fateOf} from '@/store/orders/fate'
import {getErrorModalProps} from './getErrorModalProps'

/** Tells why an invitation was refused, if it was. */
export const useInvitationErrorModal = () => {
  const {openModal} = useModalSlot()
  return (error: unknown, failure: unknown) => {
    if (fateOf(failure) !== 'refused') return openModal(failureModal(failure))
    const content = getErrorModalProps(error)
    openModal({name: content.title, component: <ErrorModal {...content} />})
  }
}
