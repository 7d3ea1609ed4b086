import {ScrollView} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useAttModal} from '@/overlays/tracking-consent/useAttModal'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/navigation/navigation'
import {LoginLine} from './LoginLine'
import {WelcomeScreen} from './WelcomeScreen'

export const Welcome = () => {
  const {t} = useTranslation('welcome')
  useAttModal()
  return (
    <SafeAreaView style={{flex: 1}}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{flexGrow: 1, justifyContent: 'center'}}
      >
        <WelcomeScreen />
      </ScrollView>
      <Box p={20} gap={20}>
        <ZuntoButton
          label={t('createParentAccountCTA')}
          accessibilityLabel={t('accessibilityLabels.createParentAccountCTA')}
          onPress={() => navigate('ParentPreOnboarding')}
        />
        <ZuntoButton
          label={t('createChildAccountCTA')}
          accessibilityLabel={t('accessibilityLabels.createChildAccountCTA')}
          onPress={() => navigate('ChildSignUpStackNavigator', {screen: 'ChildSignUp'})}
        />
        <LoginLine />
      </Box>
    </SafeAreaView>
  )
}
