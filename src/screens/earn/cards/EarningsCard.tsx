/*
 * Draws a week's money as a chart of allowance and completed tasks, and adds what is still open
 * while the week is active. A reason from the week's data brings up an error message below the
 * chart, worded differently for a child and for a parent.
 */
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {ProgressChart} from '@/components/progress/ProgressChart'
import {ZuntoCard} from '@/components/ZuntoCard'
import {DecimalConstants} from '@/core/DecimalConstants'
import {useTranslation} from '@/core/hooks/useTranslation'
import {colors} from '@/design-system/theme/colors'
import {fontFaces} from '@/design-system/theme/fonts'
import type {EarnWeek} from '@/store/earn/weekSelectors'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'

interface EarningsCardProps extends Pick<
  EarnWeek,
  'allowancePayoutAmount' | 'completedTaskPayoutAmount' | 'totalTaskPayoutAmount' | 'reason'
> {
  /**
   * Adds the unfinished tasks to the chart and labels it as potential earnings instead of total
   * ones.
   */
  isActiveTask?: boolean
  isLoading?: boolean
}

/**
 * Default for amounts that are undefined, so that minus below has a decimal to work on.
 */
const {ZERO} = DecimalConstants

/** What a week brings, or has brought, and why it didn't where the payment failed. */
export const EarningsCard = ({
  isActiveTask = false,
  isLoading = false,
  allowancePayoutAmount = ZERO,
  completedTaskPayoutAmount = ZERO,
  totalTaskPayoutAmount = ZERO,
  reason,
}: EarningsCardProps) => {
  const {t} = useTranslation('earningsCard')
  const isChild = useAppSelector(isCurrentUserChild)
  const earned = [
    {label: t('allowance'), amount: allowancePayoutAmount, color: colors.zuntoYellow},
    {label: t('completedTasks'), amount: completedTaskPayoutAmount, color: colors.zuntoBlue},
  ]
  // The total includes the completed tasks, so these are taken off to avoid counting them twice:
  // of 12 in total with 5 completed, 7 remain.
  const stillToEarn = {
    label: t('incompleteTasks'),
    amount: totalTaskPayoutAmount.minus(completedTaskPayoutAmount),
    isLegendHidden: true,
  }

  return (
    <ZuntoCard p={20} mb={20}>
      <ProgressChart
        isLoading={isLoading}
        chartLabel={t(isActiveTask ? 'potentialEarnings' : 'totalEarnings')}
        values={isActiveTask ? [...earned, stillToEarn] : earned}
      />
      {reason ? (
        <InformationMessage variant="error" style={{marginTop: 20}} textStyle={{fontFamily: fontFaces.bold}}>
          {t(isChild ? 'childPayoutFailureMessage' : 'parentPayoutFailureMessage')}
        </InformationMessage>
      ) : null}
    </ZuntoCard>
  )
}
