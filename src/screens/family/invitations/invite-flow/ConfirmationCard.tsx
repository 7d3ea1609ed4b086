/*
 * The last page of the flow: it lists the answers for checking and posts them as an invitation.
 * The rows and the request are both derived from the same formData, through two separate
 * formatters. A successful run leaves the new member's id in state, and the button's onDone
 * carries it to the page that follows; a refusal goes through the shared invitation error modal.
 */
import {useState} from 'react'
import {useOrder} from '@/components/orders/useOrder'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {replace} from '@/routing/navigation'
import {postChildInvite} from '@/store/invitations/actions'
import {goHome} from '../goHome'
import {useInvitationErrorModal} from '../useInvitationErrorModal'
import {
  formatInviteChildData,
  getPresentationInviteChildData,
  type InviteStepProps,
} from './inviteChildFormData'

/** Shows what was entered and sends the invitation. */
export const ConfirmationCard = ({formData}: InviteStepProps) => {
  const [childMemberId, setChildMemberId] = useState('')
  const tell = useInvitationErrorModal()
  // The form data is converted when the order runs, and the customer that useOrder supplies is
  // passed on with it. The same tell serves the order's own error reporting.
  const invitation = useOrder((customer) => postChildInvite(formatInviteChildData(formData), customer), {
    ordered: {what: 'invitation', isDone: 'has been sent', another: 'Send another one?', place: 'Home'},
    tell,
    onBack: goHome,
  })

  const send = async () => {
    const outcome = await invitation.run()
    // The id has to be kept because onDone takes no result and still needs it as the param of
    // InvitationSent. After a failed run the state stays as it was.
    if (outcome.ok) setChildMemberId(outcome.value)
  }

  return (
    <PageCard>
      <Box gap={15} mb={30}>
        {getPresentationInviteChildData(formData).map(({label, value}) => (
          <Box key={label} flexDirection="row" justifyContent="space-between" gap={20}>
            <Text fontFamily="regular" fontSize={14} lineHeight={18}>
              {label}
            </Text>
            <Text fontFamily="bold" fontSize={14} lineHeight={18} textAlign="right" flex={1} minWidth={0}>
              {value}
            </Text>
          </Box>
        ))}
      </Box>
      <RequestButton
        label="Send Invitation"
        request={invitation}
        onPress={() => void send()}
        onDone={() => replace('InvitationSent', {childMemberId})}
        onRefused={invitation.explain}
      />
    </PageCard>
  )
}
