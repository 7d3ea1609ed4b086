import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/navigation/navigation'
import type {AcceptStepProps} from './acceptInviteFormData'

export const RegistrationCompleteCard = ({formData}: AcceptStepProps) => (
  <SuccessCard
    iconSource="flagIcon"
    title="You're all set!"
    paragraph="Welcome to Zunto!"
    buttonProps={{label: 'Get Started', onPress: () => navigate('SignIn', {username: formData.email})}}
  />
)
