/*
 * Turns the funds left after the week's payments into a warning with the missing sum and the last
 * day to add it, or renders nothing when they suffice.
 */
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {Text} from '@/design-system/components/Text'
import {today} from '@/store/earn/payDay'
import {selectRemainingFunds} from '@/store/earn/upcomingSelectors'
import {useAppSelector} from '@/store/hooks'

/** Warns a parent whose wallet can't pay what the children earn this week. */
export const InsufficientFundsMessage = () => {
  const remainingFunds = useAppSelector(selectRemainingFunds)
  const day = useAppSelector(today)
  // A decimal zero can carry a minus sign and then counts as negative, hence the second check.
  if (!remainingFunds.isNegative() || remainingFunds.isZero()) return null
  // With 20.00 against 27.50 the remainder is -7.50, shown as $7.50.
  const missing = formatAmountToCurrency(remainingFunds.abs().toFixed())
  // The week ends on Friday, a day before Pay Day.
  const deadline = formatDate(moment(day).endOf('week'), dateFormats.LONG_WEEKDAY_LONG_MONTH_DAY)
  return (
    <InformationMessage variant="dark" style={{marginBottom: 10}}>
      You don't have enough funds in your Zunto Wallet for this week's payout. Add{' '}
      <Text fontFamily="bold">{missing}</Text> by <Text fontFamily="bold">{deadline}</Text> to ensure a
      successful payout.
    </InformationMessage>
  )
}
