import {ScrollView} from 'react-native'
import {SuccessCard} from '@/components/cards/SuccessCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {navigate} from '@/navigation/navigation'

export const InitialIDVerificationScreen = () => {
  const {t} = useTranslation(['idVerification', 'common'])
  return (
    <ScrollView>
      <SuccessCard
        iconSource="idVerify"
        title={t('headerTitle')}
        paragraph={t('welcomeScreen.description')}
        buttonProps={{label: t('common:continue'), onPress: () => navigate('OnboardingPathScreen')}}
      />
    </ScrollView>
  )
}
