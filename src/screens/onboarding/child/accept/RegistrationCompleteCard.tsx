/*
 * Closes the child's sign-up with a success page whose button opens sign-in with the email from
 * formData as the username.
 */
import {SuccessPage} from '@/components/cards/SuccessPage'
import {navigate} from '@/navigation/navigation'
import type {AcceptStepProps} from './acceptInviteFormData'

export const RegistrationCompleteCard = ({formData}: AcceptStepProps) => (
  <SuccessPage
    iconSource="flagIcon"
    title="You're all set!"
    paragraph="Welcome to Zunto!"
    buttonProps={{label: 'Get Started', onPress: () => navigate('SignIn', {username: formData.email})}}
  />
)
