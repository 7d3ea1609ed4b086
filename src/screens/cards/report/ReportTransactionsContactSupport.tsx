import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {TaskScreen} from '../TaskScreen'
import {backToCardManager} from '../backToCardManager'

export const ReportTransactionsContactSupport = () => {
  const {t} = useTranslation('physicalCard')
  return (
    <TaskScreen
      svg="Support"
      title={t('reportTransactionsContactSupport.title')}
      paragraphs={[t('reportTransactionsContactSupport.main')]}
    >
      <ZuntoButton label={t('reportTransactionsContactSupport.cta')} onPress={backToCardManager} />
    </TaskScreen>
  )
}
