import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack} from '@/navigation/navigation'
import {TaskScreen} from '../TaskScreen'

const PhysicalCardConfirmation = () => {
  const {t} = useTranslation('components')
  return (
    <TaskScreen
      svg="emailSent"
      title={t('physicalCardOrderSuccessfulScreen.title')}
      paragraphs={t('physicalCardOrderSuccessfulScreen.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('physicalCardOrderSuccessfulScreen.cta')} onPress={goBack} />
    </TaskScreen>
  )
}

export const PhysicalCardDamageConfirmation = PhysicalCardConfirmation
export const PhysicalCardLostOrStolenConfirmation = PhysicalCardConfirmation

export const DigitalCardReplaceConfirmation = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <TaskScreen
      svg="OrderPhysicalCard"
      title={t('confirmPhysicalCardScreen.title')}
      paragraphs={t('digitalCardReplaceConfirmation.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('confirmPhysicalCardScreen.backToCardControlCta')} onPress={goBack} />
    </TaskScreen>
  )
}
