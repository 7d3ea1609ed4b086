/*
 * Takes a four-character invite code, has it checked by the server and hands the invitation it
 * belongs to on to the acceptance screen. Submitting from the input and pressing Confirm both call
 * validate, which keeps the answer in state; goOn, given to the button as onDone, reads it from
 * there. One request object drives the red input, the visible error and the spoken one, so they
 * agree.
 */
import {useState} from 'react'
import {KeyboardAwareScrollViewContainer} from '@/components/containers'
import {PinCodeInput} from '@/components/pin-code/PinCodeInput'
import {RequestButton} from '@/components/RequestButton'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {LiveRegion, useSpokenError} from '@/design-system/components/LiveRegion'
import {validateChildInviteCode} from '@/store/invitations/actions'
import type {InviteCodeValidation} from '@/store/invitations/types'
import {freshId} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'

const WRONG_CODE = 'Please enter the correct invite code.'

const WrongCode = () => (
  <Box flexDirection="row" alignItems="center" gap={10} mt={15}>
    <Image source="errorRed" />
    <Text variant="body2" color="errorRed" flexShrink={1}>
      {WRONG_CODE}
    </Text>
  </Box>
)

/** A child gets in by the code that the parent sees. */
export const ChildSignUpInviteCode = () => {
  const [code, setCode] = useState('')
  const [invitation, setInvitation] = useState<InviteCodeValidation>()
  const request = useServerAction(validateChildInviteCode)
  const spoken = useSpokenError(request.isFailed ? WRONG_CODE : undefined)

  const validate = async () => {
    // Each attempt gets an id of its own from freshId, even for a code that was tried before.
    const outcome = await request.run({inviteCode: code, requestId: freshId()})
    // A refused code also clears what an earlier accepted one left, so goOn can't carry on with an
    // invitation that no longer matches the input.
    setInvitation(outcome.ok ? outcome.value : undefined)
  }

  const goOn = () => {
    if (!invitation) return
    const {memberId, email, dateOfBirth} = invitation
    // The email and date of birth travel along so that the next flow needn't look the address up
    // and can hold the child to that exact day.
    navigate('ChildAcceptInvitationScreen', {memberId, email, dateOfBirth})
  }

  return (
    <KeyboardAwareScrollViewContainer>
      <Card alignItems="center">
        <PinCodeInput
          length={4}
          value={code}
          onChange={(typed) => {
            // Typing is ignored while a check runs, so the answer is shown against the code that
            // was sent.
            if (!request.isLoading) setCode(typed)
          }}
          autoCapitalize
          onSubmitEditing={() => void validate()}
          color={request.isFailed ? 'errorRed' : 'black'}
          spokenError={spoken.field}
        />
        <LiveRegion {...spoken.region}>{request.isFailed ? <WrongCode /> : null}</LiveRegion>
        <Text variant="h2" textAlign="center" accessibilityRole="header" mt={30} mb={10}>
          Enter Code
        </Text>
        <Text variant="body1-book" textAlign="center" mb={30}>
          Your invite code can be found on your parent’s home screen
        </Text>
        <RequestButton
          label="Confirm"
          request={request}
          holdsPage={false}
          onPress={() => void validate()}
          onDone={goOn}
        />
      </Card>
    </KeyboardAwareScrollViewContainer>
  )
}
