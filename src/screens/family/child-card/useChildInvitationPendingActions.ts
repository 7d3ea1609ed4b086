/*
 * Builds the buttons for a child who has been invited but isn't in yet. Resending and cancelling
 * go through the handlers of useChildInvitation, while editing and the code navigate to screens of
 * InviteAChildStack with the member id. A single disabled flag blocks them together while a
 * request for that member is running.
 */
import {navigate} from '@/navigation/navigation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {selectIsMemberLoading} from '@/store/requests/selectors'
import type {ChildAction} from './ChildAction'
import {useChildInvitation} from './useChildInvitation'

/** What a parent can do about an invitation that hasn't been accepted. */
export const useChildInvitationPendingActions = (childMemberId: string): ChildAction[] => {
  const disabled = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const {handleCancelInvitation, handleResendInvitation} = useChildInvitation(childMemberId)

  const resend: ChildAction = {
    label: 'Resend',
    svg: 'ChildActionsResendInvitation',
    onPress: handleResendInvitation,
    disabled,
  }
  const cancel: ChildAction = {
    label: 'Cancel',
    svg: 'ChildActionsCancelInvitation',
    // Wrapped so that the press event isn't passed on: the handler would take its first argument
    // for leaveScreen.
    onPress: () => handleCancelInvitation(),
    disabled,
  }
  const edit: ChildAction = {
    label: 'Edit',
    svg: 'ChildActionsEdit',
    onPress: () => navigate('InviteAChildStack', {screen: 'InvitationEdit', params: {childMemberId}}),
    disabled,
  }
  const code: ChildAction = {
    label: 'Invite Code',
    svg: 'ChildActionsInviteCode',
    onPress: () => navigate('InviteAChildStack', {screen: 'InvitationCode', params: {childMemberId}}),
    disabled,
  }
  // With invite codes on, the code entry comes in and cancel drops out; InvitationEdit shows a
  // cancel button under the same flag.
  return hasInviteCodes ? [resend, edit, code] : [resend, cancel, edit]
}
