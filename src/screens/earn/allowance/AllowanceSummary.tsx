/*
 * Shows a weekly allowance as two rows: the amount as currency, and the pay day that follows the
 * store's current day. The caller passes the amount but not the date, which is worked out here.
 */
import type {ReactNode} from 'react'
import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency, type Amount} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {useAppSelector} from '@/store/hooks'

interface AllowanceRowProps {
  icon: ImageName
  label: string
  children: ReactNode
}

/** One fact of an allowance: "Weekly Pay: $10.00". */
const AllowanceRow = ({icon, label, children}: AllowanceRowProps) => (
  <Box flexDirection="row" alignItems="center" width="100%" mb={20}>
    <Image source={icon} width={48} height={48} mr={20} />
    <Text variant="body0-book" flex={1}>
      {label} <Text variant="body0-bold">{children}</Text>
    </Text>
  </Box>
)

interface AllowanceSummaryProps {
  amount: Amount
  /**
   * Changes the wording only: the date beside it is computed the same way for both labels.
   */
  dateLabel: 'Starts on:' | 'Next Payment:'
}

/** How much a child gets every week, and when for the next time. */
export const AllowanceSummary = ({amount, dateLabel}: AllowanceSummaryProps) => {
  // Comes from the store through a selector, so the date is worked out again when the day there
  // changes.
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
