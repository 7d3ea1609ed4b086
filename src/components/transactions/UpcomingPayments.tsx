/*
 * Lists payments in a card, in the order given, each with its description, due day and sum. It
 * keeps no state and the rows are keyed by their position; without payments the heading stands
 * alone.
 */
import {ZuntoCard} from '@/components/ZuntoCard'
import {dateFormats, moment} from '@/core/format/dates'
import {formatSum} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import {Text} from '@/design-system/components/Text'
import type {UpcomingPayment} from '@/store/transactions/types'

/** Payments are due on a day of the calendar, the same one wherever the reader is. */
const dayOf = (postedDate: string) => {
  // Read and printed in UTC: midnight UTC on 5 March would otherwise print as 4 March for a reader
  // in New York.
  const date = moment.utc(postedDate)
  // An unreadable date leaves the line blank, where moment would print "Invalid date", and the
  // payment is still listed.
  return date.isValid() ? date.format(dateFormats.LONG_WEEKDAY_LONG_MONTH_DAY) : ''
}

/** What will still leave the parent's wallet. */
export const UpcomingPayments = ({upcomingPayments}: {upcomingPayments: readonly UpcomingPayment[]}) => (
  <ZuntoCard backgroundColor="white" m={10}>
    <Text fontFamily="black" fontSize={14} textAlign="center" my={15} accessibilityRole="header">
      UPCOMING PAYMENTS
    </Text>
    {upcomingPayments.map(({description, postedDate, amount}, index) => (
      <Box
        key={index}
        flexDirection="row"
        alignItems="center"
        mx={20}
        py={15}
        borderTopWidth={1}
        borderColor="shadow"
      >
        <Icon source="sendMoneyNew" size={30} mr={15} />
        <Box flex={1}>
          <Text variant="body1-bold">{description}</Text>
          <Text variant="body2-book">{dayOf(postedDate)}</Text>
        </Box>
        <Text variant="body1" textAlign="right" ml={10}>
          {formatSum(amount)}
        </Text>
      </Box>
    ))}
  </ZuntoCard>
)
