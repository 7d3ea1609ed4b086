/*
 * Builds a multi-page flow in which the first page's answer picks the pages after it. The chosen
 * type lives in ChildCardControls, which works out the list of steps anew on each render and hands
 * memberId and the setter to the pages through shared. A missing card goes through lock, date and
 * confirmation; unauthorized payments go through lock and a support page. The two closing pages
 * take no props from the flow and leave it by navigation.
 */
import {useState} from 'react'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack, resetToTabs} from '@/routing/navigation'
import {reportUnauthorizedTransactions} from '@/store/cards/actions'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import {MissingDate} from '../missing-card/MissingDate'
import type {MissingCardStep, MissingCardData} from '../missing-card/types'
import {OptionsCard} from '../OptionsCard'
import {StepCard} from '../StepCard'

type CardControlsType = 'REPORT_LOST_OR_STOLEN' | 'REPORT_UNAUTHORIZED_TRANSACTIONS'

/**
 * Reaches the pages through StepFlow's shared prop, so a new field also has to be supplied where
 * ChildCardControls renders StepFlow.
 */
interface ControlsShared {
  /** The child. */
  memberId: string
  setCardControlsType: (type: CardControlsType) => void
}

type ControlsStep = MissingCardStep<ControlsShared>

const CardControlTypeSelection = ({setCardControlsType, goToNextPage}: ControlsStep) => {
  const {t} = useTranslation('childCard')
  // Returns the press handler for one type. The type has to be stored along with the step forward,
  // because it decides which page comes next.
  const choose = (type: CardControlsType) => () => {
    setCardControlsType(type)
    goToNextPage()
  }
  return (
    <OptionsCard
      options={[
        {title: t('cardTypeSelection.lostOrStolen'), onPress: choose('REPORT_LOST_OR_STOLEN')},
        {
          title: t('cardTypeSelection.unauthorizedTransactions'),
          onPress: choose('REPORT_UNAUTHORIZED_TRANSACTIONS'),
        },
      ]}
    />
  )
}

/**
 * Closes the lost-or-stolen branch by going back, whereas the other branch ends with a reset to
 * the tabs.
 */
const LostOrStolenConfirmation = () => {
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

/**
 * Months count from zero, so 0 is January: the first day of 2021, at midnight local time.
 */
const EARLIEST = new Date(2021, 0, 1)

/**
 * The spread passes on all flow props, memberId and goToNextPage included; the texts come after it
 * and would win over props of the same name.
 */
const LostOrStolenDate = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  return (
    <MissingDate
      {...step}
      earliest={EARLIEST}
      title={t('lostOrStolenDate.title')}
      placeholder={t('lostOrStolenDate.datePickerPlaceHolder')}
      accessibilityLabel={t('lostOrStolenDate.datePickerArialabel')}
      cta={t('lostOrStolenDate.cta')}
    />
  )
}

const LostOrStolenLockCard = (step: ControlsStep) => {
  const {t} = useTranslation('childCard')
  return (
    <LockMissingCard
      {...step}
      title={t('lostOrStolenLockCards.title')}
      paragraphs={t('lostOrStolenLockCards.main', {returnObjects: true})}
      cta={t('lostOrStolenLockCards.cta')}
    />
  )
}

/**
 * With returnObjects, t can hand back the list of paragraphs that StepCard maps over; inside them,
 * the names bold and hyperlink are replaced by StepCard's own text elements.
 */
const ReportUnauthorizedTransactionsConfirmation = () => {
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

const ReportUnauthorizedTransactionsLockCard = ({memberId, goToNextPage}: ControlsStep) => {
  const {t} = useTranslation('childCard')
  const request = useServerAction(reportUnauthorizedTransactions)
  // The second argument is built from the child's id: for 'm1' it is
  // 'm1-report-unauthorized-transactions-request', the same on each press.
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
      />
    </StepCard>
  )
}

/** A child reports a missing card, or payments that nobody made. */
export const ChildCardControls = () => {
  const {t} = useTranslation('childCard')
  const memberId = useAppSelector(getCurrentUserMemberId)
  const [cardControlsType, setCardControlsType] = useState<CardControlsType>()

  // Typing component against StepFlow's Step makes the compiler refuse a page that needs props the
  // flow doesn't give.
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
  // Before a choice is made the type is undefined and the unauthorized branch fills the list,
  // which gives 1 + 2 = 3 steps; choosing a missing card makes it 1 + 3 = 4. The selection page
  // stays first in both cases, so a choice changes only what comes after it.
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
