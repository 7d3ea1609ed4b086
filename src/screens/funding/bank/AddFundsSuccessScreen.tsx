/*
 * Tells the parent that the funds were added and offers one button on to the app's tabs. The
 * confirmation card opens this screen by replacing the flow, so it needs no route params and reads
 * nothing from the form data.
 */
import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {PageCard} from '@/components/PageCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {analyticsService} from '@/core/analytics/analyticsService'

export const AddFundsSuccessScreen = () => {
  const {t} = useTranslation('vqlAddFunds')
  // The empty dependency list ties the attribution event to the screen's mounting, so later
  // renders don't count the same load again.
  useEffect(() => analyticsService.trackAttribution('parent_loaded_funds'), [])

  return (
    <ScrollView>
      <PageCard alignItems="center">
        <Image source="flagIconNew" mb={30} />
        <Text variant="body0-bold" accessibilityRole="header" textAlign="center">
          {t('addFundsSuccess.title')}
        </Text>
        <Text variant="body1-book" textAlign="center" mt={10}>
          {t('addFundsSuccess.body')}
        </Text>
        <Text variant="body1-book" fontStyle="italic" textAlign="center" mt={20} mb={30}>
          {t('addFundsSuccess.transactionNote')}
        </Text>
        <ZuntoButton label={t('addFundsSuccess.buttonLabel')} onPress={() => navigate('AppTabNavigator')} />
      </PageCard>
    </ScrollView>
  )
}
