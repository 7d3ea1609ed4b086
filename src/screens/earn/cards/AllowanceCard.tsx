/*
 * Shows one of three things for a child's allowance: an invitation to set one, a row with the
 * amount and the next pay day, or a placeholder while too little is known. Which one depends on
 * the stored allowance, on whether the child has tasks, and on who is looking. A press leads to
 * viewing or setting, as the amount decides.
 */
import {AddCard} from '@/components/notice-cards/AddCard'
import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {navigate} from '@/routing/navigation'
import {sumAmounts} from '@/store/earn/amounts'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {selectChildAllowance, selectIsAllowanceKnown} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild, isCurrentUserParent} from '@/store/members/selectors'
import {EarnCard} from './EarnCard'
import {EarnItem} from './EarnItem'

interface AllowanceCardProps {
  childMemberId: string
  /** Absent until it is known. */
  hasTasks?: boolean
  isAllowanceLoading?: boolean
}

/** The weekly allowance, or the way to one. */
export const AllowanceCard = ({childMemberId, hasTasks, isAllowanceLoading = false}: AllowanceCardProps) => {
  const allowance = useAppSelector((state) => selectChildAllowance(state, childMemberId))
  const isKnown = useAppSelector((state) => selectIsAllowanceKnown(state, childMemberId))
  const isParent = useAppSelector(isCurrentUserParent)
  const isChild = useAppSelector(isCurrentUserChild)
  const day = useAppSelector(today)
  // The sum is a decimal even without an allowance, so it can be compared and formatted below.
  const amount = sumAmounts([allowance?.payoutAmount])
  // An allowance of zero counts as none.
  const hasAllowance = amount.gt(0)
  const open = () =>
    navigate('AllowanceStack', {
      screen: hasAllowance ? 'ViewAllowance' : 'SetAllowance',
      params: {childMemberId},
    })

  // Compares with false on purpose: undefined means that the tasks aren't known yet, and the
  // invitation would flash up too early. A child with neither allowance nor tasks gets no card.
  if (isKnown && !hasAllowance && hasTasks === false)
    return isParent ? (
      <AddCard
        title="Set Allowance"
        message="Create a weekly allowance for your kid’s every day expenses. This allowance will be paid out to them on Pay Day, every Saturday."
        onPress={open}
      />
    ) : null

  const payDay = formatDate(nextPayDayAfter(day), dateFormats.SHORT_WEEKDAY_LONG_MONTH_DAY)
  return (
    <EarnCard title="allowance" isLoading={isAllowanceLoading || (!hasAllowance && hasTasks === undefined)}>
      <EarnItem
        icon="setAllowanceNew"
        title="Weekly Allowance"
        description={
          hasAllowance
            ? `${formatAmountToCurrency(amount.toFixed())} on ${payDay}`
            : 'No Allowance has been set.'
        }
        onPress={isChild ? undefined : open}
      />
    </EarnCard>
  )
}
