/*
 * Shows which address the activation e-mail went to and offers two ways on: back to the login, or
 * the e-mail once more.
 */
import {SuccessPage} from '@/components/cards/SuccessPage'
import {useResendActivationEmail} from '@/components/validations/useResendActivationEmail'
import {Text} from '@/design-system/components/Text'

interface ActivationCardProps {
  /**
   * Both shown to the reader and used for sending again, so the two can't differ.
   */
  email: string
  /**
   * Left to the caller: after a sign-up it logs the member out, elsewhere it just goes back.
   */
  onBackToLogin: () => void
}

/** Asks for the activation e-mail to be confirmed, and sends it again. */
export const ActivationCard = ({email, onBackToLogin}: ActivationCardProps) => {
  const resend = useResendActivationEmail(email)
  return (
    <SuccessPage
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
        {label: 'Back to Login', onPress: onBackToLogin},
        {theme: 'secondary', label: 'Resend Email', onPress: () => void resend()},
      ]}
    />
  )
}
