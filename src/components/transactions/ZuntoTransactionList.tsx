/*
 * Groups transactions by day and draws them in a card with a heading and a scrolling list. The
 * list reports the height of its content, which sets the height of the box around it, so a short
 * history gets a short card and a long one scrolls within what the host allows. The host also
 * decides through scrollEnabled whether the list or the page takes the touches.
 */
import {useState} from 'react'
import {LongList} from '../lists/LongList'
import {formatSum, readSum} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Icon} from '@/design-system/components/Icon'
import type {ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {groupTransactionsByDay} from '@/store/transactions/periods'
import type {Transaction} from '@/store/transactions/types'

/**
 * Partial, since other types may come: a lookup may then give undefined, and the row falls back to
 * the icon for sending money.
 */
const PICTURES: Partial<Record<string, ImageName>> = {
  PROMO_CODE: 'giftIconNew',
  DEPOSIT: 'addFundsNew',
  TRANSFER: 'sendMoneyNew',
  WITHDRAWAL: 'withdrawalIcon',
  WITHDRAWAL_CANCELLED: 'withdrawalCancelledIcon',
}

/**
 * The card's children are left out because the list fills it. The other card props are spread
 * after the defaults, so a host can override the margin as well as limit the height.
 */
interface ZuntoTransactionListProps extends Omit<CardProps, 'children'> {
  transactions: readonly Transaction[]
  /** While the page around it still scrolls, the list leaves every touch to the page. */
  scrollEnabled: boolean
}

/** The wallet's history, day by day, in a card that scrolls by itself. Its host limits the card's height. */
export const ZuntoTransactionList = ({transactions, scrollEnabled, ...card}: ZuntoTransactionListProps) => {
  // Grouped anew on each render, so the days follow the transactions without a copy in state.
  const days = groupTransactionsByDay(transactions)
  // A screen's height until the content has been measured, then the content's own. With 200 of
  // content the box is 200 high; with 2000 in a card limited to 500, flexShrink cuts it to what
  // the heading leaves, and the list scrolls.
  const [height, setHeight] = useState(metrics.screenHeight)

  return (
    <Card m={10} p={0} overflow="hidden" {...card}>
      <Text fontFamily="black" fontSize={14} textAlign="center" my={15} accessibilityRole="header">
        TRANSACTION HISTORY
      </Text>
      <Box height={height} flexShrink={1} pointerEvents={scrollEnabled ? 'auto' : 'none'}>
        <LongList
          sections={days}
          keyOf={transactionId}
          renderSectionHeader={({title}) => <DayHeader title={title} />}
          renderRow={(transaction, {isLast}) => <HistoryRow {...transaction} isLast={isLast} />}
          nestedScrollEnabled
          scrollEnabled={scrollEnabled}
          // In a tab that is hidden it has none, and the page would return to its top.
          onContentSizeChange={(_width, contentHeight) => contentHeight > 0 && setHeight(contentHeight)}
        />
      </Box>
    </Card>
  )
}

/**
 * Outside the component, so that the list gets the same function on every render. It may stand
 * below its use, as it is read while rendering and not while the module loads.
 */
const transactionId = (transaction: Transaction) => transaction.transactionId

const DayHeader = ({title}: {title: string}) => (
  <Box backgroundColor="lightGrey" py={10} px={20}>
    <Text fontFamily="bold" fontSize={14} accessibilityRole="header">
      {title}
    </Text>
  </Box>
)

/**
 * Green is for sums above zero; zero, a negative sum or one that can't be read keeps the usual
 * colour. Description and sum share the width three to two, and the minimum width of 0 lets a long
 * description wrap instead of pushing the sum aside. The last row has no line below it.
 */
const HistoryRow = ({
  transactionType,
  description,
  amount,
  isLast,
}: Pick<Transaction, 'transactionType' | 'description' | 'amount'> & {isLast: boolean}) => (
  <Box
    flexDirection="row"
    alignItems="center"
    mx={20}
    py={15}
    borderColor="shadow"
    borderBottomWidth={isLast ? 0 : 1}
  >
    <Icon source={PICTURES[transactionType] ?? 'sendMoneyNew'} size={30} mr={15} />
    <Text variant="body1" flex={3} minWidth={0}>
      {description}
    </Text>
    <Text
      variant="body1"
      flex={2}
      textAlign="right"
      color={readSum(amount)?.gt(0) ? 'confirmGreen' : 'textHighEmphasis'}
    >
      {formatSum(amount)}
    </Text>
  </Box>
)
