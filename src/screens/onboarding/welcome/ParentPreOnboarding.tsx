/*
 * Shows the tutorial to a future parent; its button marks the user as onboarded and then opens the
 * account creation.
 */
import {useContext} from 'react'
import {SafeAreaView} from 'react-native-safe-area-context'
import {navigate} from '@/routing/navigation'
import {NewerAppSwitchContext} from '@/routing/AppSwitchContext'
import {PreOnboardingSwiper} from './PreOnboardingSwiper'

export const ParentPreOnboarding = () => {
  const {setUserAsOnboarded} = useContext(NewerAppSwitchContext)
  // Swiping through the pages alone marks nothing; only the button does.
  const start = () => {
    setUserAsOnboarded()
    navigate('CreateParentAccount')
  }
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={{flex: 1}}>
      <PreOnboardingSwiper swiperButtonOnPress={start} />
    </SafeAreaView>
  )
}
