import {useState} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import type {MissingCardData} from '../missing-card/types'
import {CardControlTypeSelection} from './CardControlTypeSelection'
import {LostOrStolenConfirmation} from './LostOrStolenConfirmation'
import {LostOrStolenDate} from './LostOrStolenDate'
import {LostOrStolenLockCard} from './LostOrStolenLockCard'
import {ReportUnauthorizedTransactionsConfirmation} from './ReportUnauthorizedTransactionsConfirmation'
import {ReportUnauthorizedTransactionsLockCard} from './ReportUnauthorizedTransactionsLockCard'
import type {CardControlsType, ControlsShared} from './types'

/** A child reports a missing card, or payments that nobody made. */
export const ChildCardControls = () => {
  const {t} = useTranslation('childCard')
  const memberId = useAppSelector(getCurrentUserMemberId)
  const [cardControlsType, setCardControlsType] = useState<CardControlsType>()

  const page = (
    stepName: string,
    component: Step<MissingCardData, ControlsShared>['component'],
    headerTitle: string,
  ) => ({stepName, component, headerTitle})
  const missing = t('lostOrStolenLockCards.headerTitle')
  const lostOrStolen = [
    page('Child Card Controls Lost or Stolen', LostOrStolenLockCard, missing),
    page('Child Card Controls Lost or Stolen Date', LostOrStolenDate, missing),
    page('Child Card Controls Lost or Stolen Confirmation', LostOrStolenConfirmation, missing),
  ]
  const unauthorized = [
    page(
      'Child Card Controls Report Transactions',
      ReportUnauthorizedTransactionsLockCard,
      t('childReportTransactionsLockCards.headerTitle'),
    ),
    page(
      'Child Card Controls Report Transactions Contact Support',
      ReportUnauthorizedTransactionsConfirmation,
      t('reportTransactionsContactSupport.headerTitle'),
    ),
  ]
  const steps = [
    page('Card Controls', CardControlTypeSelection, t('cardTypeSelection.headerTitle')),
    ...(cardControlsType === 'REPORT_LOST_OR_STOLEN' ? lostOrStolen : unauthorized),
  ]

  return (
    <StepFlow
      title={t('cardTypeSelection.headerTitle')}
      steps={steps}
      shared={{memberId, setCardControlsType}}
      Header={TitleHeader}
    />
  )
}
