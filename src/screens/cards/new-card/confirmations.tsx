/*
 * Tells that an order went through and offers a way back. These screens replace the flow when it
 * is done, so goBack doesn't lead into its finished steps.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack} from '@/routing/navigation'
import {StepScreen} from '../StepScreen'

const PhysicalCardConfirmation = () => {
  const {t} = useTranslation('components')
  return (
    <StepScreen
      svg="emailSent"
      title={t('physicalCardOrderSuccessfulScreen.title')}
      paragraphs={t('physicalCardOrderSuccessfulScreen.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('physicalCardOrderSuccessfulScreen.cta')} onPress={goBack} />
    </StepScreen>
  )
}

/**
 * Both names stand for one component. PhysicalCardOrderReview goes to them by name, so each must
 * exist even though they look the same.
 */
export const PhysicalCardDamageConfirmation = PhysicalCardConfirmation
export const PhysicalCardLostOrStolenConfirmation = PhysicalCardConfirmation

/**
 * Borrows its title and button text from another screen's keys; only the paragraphs are its own.
 */
export const DigitalCardReplaceConfirmation = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <StepScreen
      svg="OrderPhysicalCard"
      title={t('confirmPhysicalCardScreen.title')}
      paragraphs={t('digitalCardReplaceConfirmation.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('confirmPhysicalCardScreen.backToCardControlCta')} onPress={goBack} />
    </StepScreen>
  )
}
