/*
 * Sends the report of unauthorized transactions for one member and moves on when that is done. The
 * step doesn't call goToNextPage after the request itself: RequestButton gets it as onDone.
 */
import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {reportUnauthorizedTransactions} from '@/store/cards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {StepCard} from '../StepCard'
import type {ControlsStep} from './types'

export const ReportUnauthorizedTransactionsLockCard = ({memberId, goToNextPage}: ControlsStep) => {
  const {t} = useTranslation('childCard')
  const request = useServerAction(reportUnauthorizedTransactions)
  // The id carries the member, so requests for two children stay apart: 'noah' gives
  // 'noah-report-unauthorized-transactions-request'.
  const lock = () => request.run(memberId, `${memberId}-report-unauthorized-transactions-request`)
  return (
    <StepCard
      svg="PadlockLocked"
      title={t('childReportTransactionsLockCards.title')}
      paragraphs={t('childReportTransactionsLockCards.main', {returnObjects: true})}
    >
      <RequestButton
        label={t('childReportTransactionsLockCards.cta')}
        request={request}
        onPress={() => void lock()}
        onDone={goToNextPage}
        holdsFlow
      />
    </StepCard>
  )
}
