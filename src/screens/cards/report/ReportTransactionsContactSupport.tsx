/*
 * Shows a page about contacting support, with translated texts and one button that calls
 * backToCardManager. It sends nothing itself and reads no params.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {StepScreen} from '../StepScreen'
import {backToCardManager} from '../backToCardManager'

export const ReportTransactionsContactSupport = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <StepScreen
      svg="Support"
      title={t('reportTransactionsContactSupport.title')}
      paragraphs={[t('reportTransactionsContactSupport.main')]}
    >
      <ZuntoButton label={t('reportTransactionsContactSupport.cta')} onPress={backToCardManager} />
    </StepScreen>
  )
}
