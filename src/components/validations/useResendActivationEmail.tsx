/*
 * Gives a function that requests the e-mail and opens a modal for success or failure, through the
 * page's modal opener, so nothing opens once the page has been left.
 */
import {DismissableModal} from '@/overlays/modal-contents/DismissableModal'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import {resendUserActivationEmail} from '@/store/members/userService'

/** Sends the activation e-mail again and tells the outcome in a modal. */
export const useResendActivationEmail = (email: string) => {
  const openModal = usePageModal()
  return async () => {
    try {
      // An answer of false ends quietly: neither the success modal nor the error modal opens.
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
      // A rejected request lands here, so the caller's promise still resolves.
      const {uhoh} = defaultErrorContent
      openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
    }
  }
}
