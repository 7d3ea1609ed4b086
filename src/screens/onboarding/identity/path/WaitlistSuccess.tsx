/*
 * Confirms that the e-mail address is on the waitlist; the one button on the page logs the person
 * out.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {useLogout} from '@/screens/session/sign-out/useLogout'

export const WaitlistSuccess = () => {
  const {logout} = useLogout()
  return (
    <ScrollView>
      <SuccessPage
        iconSource="waitlistIcon"
        title="Success"
        paragraph="Your email has been added to the waitlist. You'll hear from us soon!"
        buttonProps={{label: 'Log Out', onPress: () => void logout()}}
      />
    </ScrollView>
  )
}
