import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {reportUnauthorizedTransactions} from '@/store/cards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {StepScreen} from '../StepScreen'

/** Before a parent reports payments that nobody made, the child's cards are locked. */
export const ReportTransactionsLockCards = () => {
  const {childMemberId} = useScreenParams('LockAllCards')
  const {t} = useTranslation('physicalCard')
  const request = useServerAction(reportUnauthorizedTransactions)
  const lock = () => request.run(childMemberId, `${childMemberId}-unauthorized-transactions-card-request`)
  // Whether or not the cards are locked, support has to hear of it.
  const contactSupport = () => replace('ContactSupport')

  return (
    <StepScreen
      svg="PadlockLocked"
      title={t('reportTransactionsLockCards.title')}
      paragraphs={[t('reportTransactionsLockCards.main')]}
    >
      <RequestButton
        label={t('reportTransactionsLockCards.cta')}
        request={request}
        onPress={() => void lock()}
        onDone={contactSupport}
        onRefused={contactSupport}
      />
    </StepScreen>
  )
}
