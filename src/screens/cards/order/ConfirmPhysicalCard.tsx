/*
 * Shows the confirmation for a physical card, with translated texts and one button that calls
 * backToCardManager. It reads no params and sends no request of its own.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {backToCardManager} from '../backToCardManager'
import {StepScreen} from '../StepScreen'

export const ConfirmPhysicalCard = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <StepScreen
      svg="emailSent"
      title={t('confirmPhysicalCardScreen.title')}
      paragraphs={[t('confirmPhysicalCardScreen.main')]}
    >
      <ZuntoButton label={t('confirmPhysicalCardScreen.backToCardControlCta')} onPress={backToCardManager} />
    </StepScreen>
  )
}
