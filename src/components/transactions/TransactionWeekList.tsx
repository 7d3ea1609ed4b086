import {StyleSheet, View} from 'react-native'
import type {ComponentType} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {Color} from '@/design-system/theme/theme'
import {useEmojiBubble, type EmojiBubble} from '@/overlays/emoji-bubble/EmojiBubbleContext'
import {emojis, getIndex} from '@/overlays/emoji-bubble/emojis'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getParentNicknameOrFirstName} from '@/store/members/selectors'
import type {UserType} from '@/store/members/types'
import {deleteTransactionsReaction, setReaction} from '@/store/transactions/actions'
import type {TransactionWeekSection} from '@/store/transactions/periods'
import {getReactionByReactionId} from '@/store/transactions/selectors'
import type {Transaction} from '@/store/transactions/types'
import {LongList, type LongListProps} from '../lists/LongList'
import {TransactionRow, type TransactionPlace} from './TransactionRow'

/** The hairline between the rows of a list. */
const ItemSeparator = () => (
  <View style={styles.strip}>
    <View style={styles.line} />
  </View>
)

/** Gives a component the means to ask for an emoji. */
const withEmojiBubble = <Props extends EmojiBubble>(Component: ComponentType<Props>) => {
  const WithEmojiBubble = (props: Omit<Props, keyof EmojiBubble>) => {
    const bubble = useEmojiBubble()
    return <Component {...(props as Props)} {...bubble} />
  }
  return WithEmojiBubble
}

const Row = withEmojiBubble(TransactionRow)

/** A row of a list by weeks, with the parent's reaction. */
export const TransactionSectionListItem = (place: TransactionPlace) => {
  const dispatch = useAppDispatch()
  const reactionId = place.transaction.reactions?.[0] ?? ''
  const reaction = useAppSelector((state) => getReactionByReactionId(state, reactionId)?.reaction)
  const parentName = useAppSelector(getParentNicknameOrFirstName)

  return (
    <Row
      {...place}
      reactionId={reactionId}
      emoji={reaction === undefined ? '' : emojis[getIndex(reaction)]}
      reactedByString={reaction === undefined || !parentName ? '' : `by ${parentName}`}
      setReaction={(change) => void dispatch(setReaction(change))}
      deleteTransactionsReaction={(ids) => void dispatch(deleteTransactionsReaction(ids))}
    />
  )
}

interface TransactionWeekListProps extends Omit<
  LongListProps<Transaction, TransactionWeekSection>,
  'keyOf' | 'renderRow' | 'renderSectionHeader'
> {
  /** Who reads the list: parents react, children see it. */
  userType: UserType
  /** What the weeks' titles stand on. */
  bandColor: Color
}

/** Of the whole list: its weeks follow each other without a gap. */
const RADIUS = 20
/** Room for the shadow below the last row. */
const SHADOW = 5

/** A member's transactions, week by week, with the parent's reactions. */
export const TransactionWeekList = ({userType, bandColor, ...list}: TransactionWeekListProps) => (
  <LongList
    {...list}
    keyOf={transactionId}
    renderSectionHeader={({title, index}, isPinned) => (
      <Box
        shadow="medium"
        py={10}
        px={20}
        backgroundColor={bandColor}
        borderTopLeftRadius={index === 0 && !isPinned ? RADIUS : 0}
        borderTopRightRadius={index === 0 && !isPinned ? RADIUS : 0}
      >
        <Text variant="body1-bold" accessibilityRole="header">
          {title}
        </Text>
      </Box>
    )}
    renderRow={(transaction, {isLast, isInLastSection}) => (
      <Box
        shadow="medium"
        backgroundColor="white"
        mb={isLast && isInLastSection ? SHADOW : 0}
        borderBottomLeftRadius={isLast && isInLastSection ? RADIUS : 0}
        borderBottomRightRadius={isLast && isInLastSection ? RADIUS : 0}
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

const styles = StyleSheet.create({
  strip: {height: StyleSheet.hairlineWidth, backgroundColor: 'white'},
  line: {flex: 1, marginHorizontal: 30, backgroundColor: 'rgba(0, 0, 0, 0.16)'},
})
