/*
 * Shows a child's next allowance with its pay day, or a line saying that none is set up. The
 * payout amount alone decides between the two; the date is worked out from the current day in the
 * store and not from the allowance.
 */
import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {sumAmounts} from '@/store/earn/amounts'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {selectChildAllowance} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {HomeInfoCard} from './HomeInfoCard'

/** The next weekly allowance, and when it comes. */
export const AllowanceCard = ({childMemberId}: {childMemberId: string}) => {
  const allowance = useAppSelector((state) => selectChildAllowance(state, childMemberId))
  const day = useAppSelector(today)
  // sumAmounts gives an object with gt and toFixed, even when there is no allowance and the list
  // holds just undefined, so the markup needs no separate check for that. A total of 0 takes the
  // branch without a date.
  const amount = sumAmounts([allowance?.payoutAmount])

  return (
    <HomeInfoCard image="allowanceIcon">
      {amount.gt(0) ? (
        <Box alignItems="center" mt={15} gap={10}>
          <Text fontFamily="black" fontSize={14} lineHeight={18} textAlign="center">
            Next Allowance
          </Text>
          <Text fontFamily="black" fontSize={22}>
            {formatAmountToCurrency(amount.toFixed())}
          </Text>
          <Text fontFamily="regular" fontSize={14} textAlign="center">
            {`on ${formatDate(nextPayDayAfter(day), dateFormats.SHORT_WEEKDAY_SHORT_MONTH_DAY)}`}
          </Text>
        </Box>
      ) : (
        <Text variant="body1" textAlign="center" mt={15}>
          No Allowance has been set up.
        </Text>
      )}
    </HomeInfoCard>
  )
}
