/*
 * Shows the closing text of a transactions report. The button calls resetToTabs instead of going
 * back, so the child isn't returned to the step that was just finished.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {resetToTabs} from '@/navigation/navigation'
import {StepCard} from '../StepCard'

export const ReportUnauthorizedTransactionsConfirmation = () => {
  const {t} = useTranslation('childCard')
  return (
    <StepCard
      svg="Support"
      title={t('reportTransactionsContactSupport.title')}
      paragraphs={t('reportTransactionsContactSupport.main', {returnObjects: true})}
    >
      <ZuntoButton label={t('reportTransactionsContactSupport.cta')} onPress={resetToTabs} />
    </StepCard>
  )
}
