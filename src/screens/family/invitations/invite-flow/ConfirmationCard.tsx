import {useState} from 'react'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {replace} from '@/routing/navigation'
import {postChildInvite} from '@/store/invitations/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {useInvitationErrorModal} from '../useInvitationErrorModal'
import {
  formatInviteChildData,
  getPresentationInviteChildData,
  type InviteStepProps,
} from './inviteChildFormData'

/** Shows what was entered and sends the invitation. */
export const ConfirmationCard = ({formData}: InviteStepProps) => {
  const invitation = useServerAction(postChildInvite)
  const [childMemberId, setChildMemberId] = useState('')
  const explain = useInvitationErrorModal()

  const send = async () => {
    const outcome = await invitation.run(formatInviteChildData(formData))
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
        onRefused={explain}
      />
    </PageCard>
  )
}
