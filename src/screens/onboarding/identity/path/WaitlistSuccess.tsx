import {ScrollView} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {useLogout} from '@/screens/session/sign-out/useLogout'

export const WaitlistSuccess = () => {
  const {logout} = useLogout()
  return (
    <ScrollView>
      <SuccessCard
        iconSource="waitlistIcon"
        title="Success"
        paragraph="Your email has been added to the waitlist. You'll hear from us soon!"
        buttonProps={{label: 'Log Out', onPress: () => void logout()}}
      />
    </ScrollView>
  )
}
