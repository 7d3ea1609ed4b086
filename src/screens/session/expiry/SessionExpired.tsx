import {ScrollView} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {navigate} from '@/navigation/navigation'
import {sessionExpiredText} from './sessionExpiredText'

export const SessionExpired = () => (
  <ScrollView>
    <SuccessCard
      {...sessionExpiredText}
      iconSource="sessionExpired"
      buttonProps={{label: 'Log In', onPress: () => navigate('SignIn')}}
    />
  </ScrollView>
)
