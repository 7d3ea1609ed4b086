import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency, type Amount} from '@/core/format/money'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {useAppSelector} from '@/store/hooks'
import {AllowanceRow} from './AllowanceRow'

interface AllowanceSummaryProps {
  amount: Amount
  dateLabel: 'Starts on:' | 'Next Payment:'
}

/** How much a child gets every week, and when for the next time. */
export const AllowanceSummary = ({amount, dateLabel}: AllowanceSummaryProps) => {
  const day = useAppSelector(today)
  return (
    <>
      <AllowanceRow icon="addMoneyToWallet" label="Weekly Pay:">
        {formatAmountToCurrency(amount)}
      </AllowanceRow>
      <AllowanceRow icon="calendar" label={dateLabel}>
        {formatDate(nextPayDayAfter(day), dateFormats.SHORT_WEEKDAY_SHORT_MONTH_DAY)}
      </AllowanceRow>
    </>
  )
}
