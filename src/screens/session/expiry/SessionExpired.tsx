/*
 * Shows the session expiry text on a scrollable page, with a button that leads to the SignIn
 * screen.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {navigate} from '@/routing/navigation'
import {sessionExpiredText} from './sessionExpiredText'

export const SessionExpired = () => (
  <ScrollView>
    <SuccessPage
      {...sessionExpiredText}
      iconSource="sessionExpired"
      buttonProps={{label: 'Log In', onPress: () => navigate('SignIn')}}
    />
  </ScrollView>
)
