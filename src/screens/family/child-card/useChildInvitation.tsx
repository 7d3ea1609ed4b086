/*
 * Offers two handlers for a pending invitation, cancel and resend, each passing a question, a
 * request and a result to useConfirmedAction. Both use the member's name and email from the store
 * and share one error modal for refusals. They differ in what follows success: cancelling can
 * leave the screen it was started from, and its result modal gets a way to the invitation stack.
 */
import {nickNameOrFirstName} from '@/core/format/names'
import {navigate} from '@/routing/navigation'
import {useAppSelector} from '@/store/hooks'
import {cancelEmailInvitation, resendEmailInvitation} from '@/store/invitations/actions'
import {getChildById} from '@/store/members/selectors'
import {
  cancelInviteConfirmationModal,
  cancelInviteDismissableModal,
  ResendInviteConfirmationModal,
  resendInviteDismissableModal,
} from './modals'
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {useInvitationErrorModal} from '../invitations/useInvitationErrorModal'

/** Cancels an invitation or sends it again, after a question. */
export const useChildInvitation = (memberId: string) => {
  const name = useAppSelector((state) => nickNameOrFirstName(getChildById(state, memberId)))
  // The result modals are built from these values when a handler is called, so they keep the name
  // and email even if the member has changed in the store by the time they are shown.
  const email = useAppSelector((state) => getChildById(state, memberId)?.email ?? '')
  const confirm = useConfirmedAction()
  const onRefused = useInvitationErrorModal()

  return {
    /** The screen of a cancelled invitation has to go before the result is shown. */
    handleCancelInvitation: (leaveScreen?: () => void) =>
      confirm({
        ask: (onYes) => ({
          name: 'Confirm Cancel Invite',
          component: cancelInviteConfirmationModal(name, onYes),
        }),
        action: () => cancelEmailInvitation({memberId}),
        onDone: leaveScreen,
        onRefused,
        done: {
          name: 'Cancel Invite',
          component: cancelInviteDismissableModal(name, email, () => navigate('InviteAChildStack')),
        },
      }),
    handleResendInvitation: () =>
      confirm({
        ask: (onYes) => ({
          name: 'Confirm resend invitation',
          component: <ResendInviteConfirmationModal email={email} inviteeName={name} onSuccess={onYes} />,
        }),
        action: () => resendEmailInvitation({memberId}),
        onRefused,
        done: {name: 'Invitation sent', component: resendInviteDismissableModal(name, email)},
      }),
  }
}
