import {DismissableModal} from '@/overlays/modal-contents/DismissableModal'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {resendUserActivationEmail} from '@/store/members/userService'

/** Sends the activation e-mail again and tells the outcome in a modal. */
export const useResendActivationEmail = (email: string) => {
  const {openModal} = useModalSlot()
  return async () => {
    try {
      if (!(await resendUserActivationEmail(email))) return
      openModal({
        name: 'Email sent',
        component: (
          <DismissableModal
            image="resendInvitation"
            title="Email sent!"
            body={`An activation email has been sent to ${email}`}
          />
        ),
      })
    } catch {
      const {uhoh} = defaultErrorContent
      openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
    }
  }
}
