/*
 * Confirms that a child's invitation is on its way and lets the parent withdraw it. The route
 * carries just the child's member id; the name and email come from the member store, so the text
 * follows that record. The invite-code flag decides the wording, whether the "See invite code"
 * button is drawn, and whether "Back to Home" is the primary or the secondary button. Cancelling
 * runs through one confirmed action: question, request, then either the cancelled page or the
 * error modal.
 */
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {ScrollView} from '@/components/containers'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Bold} from '@/design-system/theme/typography'
import {navigate, replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {cancelEmailInvitation} from '@/store/invitations/actions'
import {getChildById} from '@/store/members/selectors'
import {goHome} from './goHome'
import {useInvitationErrorModal} from './useInvitationErrorModal'

/** An invitation has gone out; it can be taken back at once. */
export const InvitationSent = () => {
  // This id is what the page works from: it finds the child, opens the invite code and names the
  // invitation to cancel.
  const {childMemberId} = useScreenParams('InvitationSent')
  const child = useAppSelector((state) => getChildById(state, childMemberId))
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const confirm = useConfirmedAction()
  const onRefused = useInvitationErrorModal()
  // The child may be absent from the store, so both the name and the email are worked out from a
  // possibly undefined record.
  const name = nickNameOrFirstName(child)
  const email = child?.email ?? ''

  const cancel = () =>
    confirm({
      // The modal reports a yes through onSuccess, which is wired to onYes.
      ask: (onYes) => ({
        name: 'Confirm cancel invitation',
        component: (
          <ConfirmationModal
            title="Cancel Invitation"
            body="Are you sure you want to cancel the invitation?"
            onSuccess={onYes}
          />
        ),
      }),
      // Cancels by member id, not by email address.
      action: () => cancelEmailInvitation({memberId: childMemberId}),
      // Name and email travel as params, so the next page need not find the child in the store.
      // Replacing this page, instead of stacking on it, keeps a cancelled invitation from being
      // one step back.
      onDone: () => replace('InvitationCancelled', {name, email}),
      onRefused,
    })

  return (
    <ScrollView>
      <Card alignItems="center">
        <Svg source="emailSent" width={120} height={120} aria-hidden />
        {hasInviteCodes ? (
          <Text variant="body1-book" textAlign="center" my={30}>
            <Bold>{name}</Bold> has been invited to join Zunto! They can accept the invitation using the link
            in the email sent to <Bold>{email}</Bold> or through the invite code you can find on your home
            screen.
          </Text>
        ) : (
          <Text variant="body1-book" textAlign="center" my={30}>
            You have sent the invitation to <Bold>{name}</Bold> at <Bold>{email}</Bold>
          </Text>
        )}
        <Box width="100%" gap={10}>
          {hasInviteCodes ? (
            <ZuntoButton
              label="See invite code"
              onPress={() =>
                navigate('InviteAChildStack', {screen: 'InvitationCode', params: {childMemberId}})
              }
            />
          ) : null}
          <ZuntoButton
            theme={hasInviteCodes ? 'secondary' : 'primary'}
            label="Back to Home"
            onPress={goHome}
          />
          <ZuntoButton theme="secondary" label="Cancel Invitation" onPress={cancel} />
        </Box>
      </Card>
    </ScrollView>
  )
}
