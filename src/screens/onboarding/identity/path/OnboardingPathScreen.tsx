import {ScrollView} from 'react-native'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {OFIOnboardingCard} from './OFIOnboardingCard'
import {VQLOnboardingCard} from './VQLOnboardingCard'
import {WaitlistCard} from './WaitlistCard'

/** The roads to a proved identity. */
export const OnboardingPathScreen = () => {
  const takesDocuments = useFeatureFlag('IDV_FEATURE')
  return (
    <ScrollView contentContainerStyle={{padding: 10}}>
      <VQLOnboardingCard />
      {takesDocuments ? <OFIOnboardingCard /> : <WaitlistCard />}
    </ScrollView>
  )
}
