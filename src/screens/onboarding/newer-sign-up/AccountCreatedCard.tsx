/*
 * Ends a sign-up by asking the parent to confirm the activation e-mail. The address shown comes
 * from the form data or the stored member, and both buttons use it: one logs out and passes it on
 * as the username, the other sends the e-mail again. The header title is set once the page is
 * showing, not merely mounted.
 */
import {useEffect, useEffectEvent} from 'react'
import {SuccessCard} from '@/components/cards/SuccessCard'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {useResendActivationEmail} from '@/core/hooks/useResendActivationEmail'
import {Text} from '@/design-system/components/Text'
import {useLogout} from '@/screens/session/sign-out/useLogout'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'

/** The end of a parent's sign-up. */
export const AccountCreatedCard = ({
  formData,
  isPageShowing,
  setHeaderTitle,
}: StepProps<{email?: string}>) => {
  const memberEmail = useAppSelector((state) => currentUserState(state)?.email)
  // An address in the form data wins; the stored member's serves when the form data has none.
  const email = formData.email ?? memberEmail ?? ''
  const {logout} = useLogout()
  const resend = useResendActivationEmail(email)
  // The effect event keeps setHeaderTitle out of the dependencies, so a new function from the
  // caller doesn't set the title again.
  const nameHeader = useEffectEvent(setHeaderTitle)

  useEffect(() => analyticsService.trackAttribution('new_parent_registration'), [])
  useEffect(() => {
    if (isPageShowing) nameHeader('Account Created')
  }, [isPageShowing])

  return (
    <SuccessCard
      iconSource="mailSentIconNew"
      title="Confirm Activation"
      paragraph={
        <Text variant="body1-book" textAlign="center">
          {'Please check your email\n\n'}
          <Text variant="body1-bold">{email}</Text>
          {'\n\nAnd confirm your Zunto account activation.'}
        </Text>
      }
      buttonProps={[
        {label: 'Back to Login', onPress: () => void logout({username: email})},
        {theme: 'secondary', label: 'Resend Email', onPress: () => void resend()},
      ]}
    />
  )
}
