import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getErrorModalProps} from './getErrorModalProps'

/** Tells why an invitation was refused. */
export const useInvitationErrorModal = () => {
  const {openModal} = useModalSlot()
  return (error: unknown) => {
    const content = getErrorModalProps(error)
    openModal({name: content.title, component: <ErrorModal {...content} />})
  }
}
