/*
 * Welcomes a parent to the identity check with translated texts; its one button leads to
 * OnboardingPathScreen, where the way of proving an identity is chosen.
 */
import {ScrollView} from 'react-native'
import {SuccessPage} from '@/components/cards/SuccessPage'
import {useTranslation} from '@/core/hooks/useTranslation'
import {navigate} from '@/routing/navigation'

export const InitialIDVerificationScreen = () => {
  const {t} = useTranslation(['idVerification', 'common'])
  return (
    <ScrollView>
      <SuccessPage
        iconSource="idVerify"
        title={t('headerTitle')}
        paragraph={t('welcomeScreen.description')}
        buttonProps={{label: t('common:continue'), onPress: () => navigate('OnboardingPathScreen')}}
      />
    </ScrollView>
  )
}
