/*
 * Shows the printing animation with a title, a text and one button. Both that button and the
 * header's primary element lead to resetToTabs; the header is given its press handler in an effect
 * after the first render.
 */
import {useEffect, useEffectEvent} from 'react'
import {ScrollView} from 'react-native'
import {PageCard} from '@/components/PageCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {resetToTabs} from '@/routing/navigation'
import {useSetHeader} from '@/routing/screen'
import {PrintCardAnimation} from '../PrintCardAnimation'

export const ActivateCardConfirmation = () => {
  const {t} = useTranslation('manageCards')
  const setHeader = useSetHeader()
  // Being an effect event, it may be left out of the dependency list, so the header is set on
  // mount and not after each render.
  const leadHome = useEffectEvent(() => setHeader({titlePrimaryElementOnPress: resetToTabs}))
  useEffect(() => leadHome(), [])

  return (
    <ScrollView>
      <PageCard alignItems="center">
        <PrintCardAnimation autoPlay />
        <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20}>
          {t('activateCardConfirmation.title')}
        </Text>
        <Text variant="body1-book" textAlign="center" mt={15} mb={30}>
          {t('activateCardConfirmation.paragraph')}
        </Text>
        <ZuntoButton label={t('activateCardConfirmation.cta')} onPress={resetToTabs} />
      </PageCard>
    </ScrollView>
  )
}
