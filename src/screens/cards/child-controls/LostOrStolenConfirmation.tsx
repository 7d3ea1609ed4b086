/*
 * Ends the lost-or-stolen steps with a card of text. Its button goes back one screen; the
 * component takes no props, keeps no state and sends no request.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack} from '@/navigation/navigation'
import {StepCard} from '../StepCard'

export const LostOrStolenConfirmation = () => {
  const {t} = useTranslation('childCard')
  return (
    <StepCard
      svg="emailSent"
      title={t('lostOrStolenConfirmation.title')}
      paragraphs={t('lostOrStolenConfirmation.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('lostOrStolenConfirmation.cta')} onPress={goBack} />
    </StepCard>
  )
}
