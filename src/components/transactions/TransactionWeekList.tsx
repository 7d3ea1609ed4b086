import {ItemSeparator} from '@/components/lists/ItemSeparator'
import {LongList, type LongListProps} from '@/components/lists/LongList'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {Color} from '@/design-system/theme/theme'
import type {UserType} from '@/store/members/types'
import type {TransactionWeekSection} from '@/store/transactions/periods'
import type {Transaction} from '@/store/transactions/types'
import {TransactionSectionListItem} from './TransactionSectionListItem'

interface TransactionWeekListProps extends Omit<
  LongListProps<Transaction, TransactionWeekSection>,
  'keyOf' | 'renderRow' | 'renderSectionHeader'
> {
  /** Who reads the list: parents react, children see it. */
  userType: UserType
  /** What the weeks' titles stand on. */
  bandColor: Color
  /** Of the weeks' upper corners. */
  radius?: number
}

const END_RADIUS = 20

/** A member's transactions, week by week, with the parent's reactions. */
export const TransactionWeekList = ({userType, bandColor, radius = 0, ...list}: TransactionWeekListProps) => (
  <LongList
    {...list}
    keyOf={transactionId}
    renderSectionHeader={({title}) => (
      <Box
        py={10}
        px={20}
        backgroundColor={bandColor}
        borderTopLeftRadius={radius}
        borderTopRightRadius={radius}
      >
        <Text variant="body1-bold" accessibilityRole="header">
          {title}
        </Text>
      </Box>
    )}
    renderRow={(transaction, {isLast, isInLastSection}) => (
      <Box
        borderBottomLeftRadius={isLast && isInLastSection ? END_RADIUS : 0}
        borderBottomRightRadius={isLast && isInLastSection ? END_RADIUS : 0}
        overflow="hidden"
      >
        <TransactionSectionListItem
          transaction={transaction}
          isInLastSection={isInLastSection}
          isLastItem={isLast}
          userType={userType}
        />
        {isLast ? null : (
          // It takes no room: the list overlooks that a row has grown by a hairline, and covers it.
          <Box position="absolute" bottom={0} left={0} right={0}>
            <ItemSeparator />
          </Box>
        )}
      </Box>
    )}
  />
)

const transactionId = (transaction: Transaction) => transaction.transactionId

/** What stands for a week that is being fetched. */
export const placeholderWeek = (rows: number): TransactionWeekSection => ({
  title: 'Loading...',
  index: 0,
  data: Array.from({length: rows}, (_, index) => ({
    transactionId: `${index}`,
    description: 'Loading transactions...',
    amount: 1,
    postedDate: '',
    transactionType: '',
    reactions: [],
  })),
})
