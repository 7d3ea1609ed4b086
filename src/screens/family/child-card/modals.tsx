/*
 * Builds the contents of the modals for locking a card and for cancelling or resending an
 * invitation. Most are plain functions that take a name and callbacks and return an element, so
 * that callers can hand them on without rendering them. Questions pass their callback on as
 * `onSuccess`; the others report a result and offer ways to leave it.
 */
import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Bold} from '@/design-system/theme/typography'
import {ChoicesModal} from '@/overlays/modal-contents/ChoicesModal'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {DismissableModal} from '@/overlays/modal-contents/DismissableModal'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'

/** Part of a modal's text: a margin of its own would move only its first and its last line. */
export const TextBlock = ({children}: {children: ReactNode}) => (
  <Text fontFamily="regular" fontSize={14} lineHeight={21}>
    {children}
  </Text>
)

/**
 * Takes its arguments in the same order as its unlocking twin, as a caller picks one of the two by
 * status and calls it with a name and a callback.
 */
export const lockCardConfirmationModal = (name: string, onSuccess: () => void) => (
  <ConfirmationModal
    title="Lock Smart Card"
    body={`Are you sure you want to lock ${name}'s card?`}
    onSuccess={onSuccess}
  />
)

export const unlockCardConfirmationModal = (name: string, onSuccess: () => void) => (
  <ConfirmationModal
    title="Unlock Smart Card"
    body={`Are you sure you want to unlock ${name}'s card?`}
    onSuccess={onSuccess}
  />
)

/**
 * Also tells what else stops with the lock; "Send money" on the child's card is disabled to match.
 */
export const lockCardDismissableModal = (name: string) => (
  <DismissableModal
    image="padlockLocked"
    title={`${name}'s Smart Card is Locked`}
    body="This Smart Card can no longer be used to make purchases. You won't be able to send money, nor pay for allowance or tasks to this child."
  />
)

/**
 * Needs nothing but the name, like its locking twin, so either can serve as the result of a
 * change.
 */
export const unlockCardDismissableModal = (name: string) => (
  <DismissableModal
    image="padlockUnlocked"
    title={`${name}'s Smart Card is Unlocked`}
    body="This Smart Card can now be used to make purchases. You'll be able to send money and pay for allowance and tasks to this child."
  />
)

/**
 * The body is an element and not a string, so that the name can be bold within the sentence.
 */
export const cancelInviteConfirmationModal = (name: string, onSuccess: () => void) => (
  <ConfirmationModal
    title="Cancel Invitation"
    body={
      <TextBlock>
        Are you sure you want to cancel your invitation to <Bold>{name}</Bold>?
      </TextBlock>
    }
    onSuccess={onSuccess}
  />
)

/**
 * Offers two ways on. Only the one to a new invitation requires a callback from the caller.
 */
export const cancelInviteDismissableModal = (
  name: string,
  _email: string,
  onSendNew: () => void,
  onBackToHome?: () => void,
) => (
  <ChoicesModal
    image="mailSentIconNew"
    body={
      <TextBlock>
        Your invitation to<Bold> {name} </Bold>has been cancelled.
      </TextBlock>
    }
    buttons={[
      {label: 'Back to Home', onPress: onBackToHome},
      {label: 'Send New Invitation', theme: 'secondary', onPress: onSendNew},
    ]}
  />
)

/**
 * The spaces stand inside the bold parts, and without them the name and the address would run into
 * the words around them.
 */
export const resendInviteDismissableModal = (name: string, email: string) => (
  <ChoicesModal
    image="mailSentIconNew"
    body={
      <TextBlock>
        Your invitation to<Bold> {name} </Bold>at<Bold> {email} </Bold>has been resent.
      </TextBlock>
    }
    buttons={[{label: 'Back to Home'}]}
  />
)

interface ResendInviteConfirmationModalProps {
  email: string
  inviteeName: string
  onSuccess: () => void
}

/**
 * A component and not a plain function like the others, because it calls a hook: it has to be
 * rendered as an element.
 */
export const ResendInviteConfirmationModal = ({
  email,
  inviteeName,
  onSuccess,
}: ResendInviteConfirmationModalProps) => {
  // Adds a second paragraph that points to the invite code as another way in.
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  return (
    <ConfirmationModal title="Resend Email Invitation" onSuccess={onSuccess}>
      <Box mb={30} width="100%">
        <Text variant="body1-book" textAlign="center">
          Are you sure you want to resend the invitation to <Bold>{email}</Bold>?
        </Text>
        {hasInviteCodes ? (
          <Text variant="body1-book" textAlign="center" mt={20}>
            If you’re having trouble with the email link, <Bold>{inviteeName}</Bold> can also access Zunto
            using the <Bold>invite code</Bold> available on your home screen.
          </Text>
        ) : null}
      </Box>
    </ConfirmationModal>
  )
}
