/*
 * Lays out one transaction with its description, day and sum, and below them the reaction in the
 * form that suits the reader. A parent gets a button that opens the emoji bubble, whose pick goes
 * back through the callbacks; a child gets a label once there is a reaction. The row keeps no
 * state: the emoji it shows comes from its props.
 */
import {useRef} from 'react'
import type {View} from 'react-native'
import {dateFormats, moment} from '@/core/format/dates'
import {formatSum} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {EmojiBubble} from '@/overlays/emoji-bubble/EmojiBubbleContext'
import {UserType} from '@/store/members/types'
import type {Transaction} from '@/store/transactions/types'
import {ReactionButton, ReactionLabel} from './Reaction'

export interface TransactionPlace {
  transaction: Transaction
  isInLastSection: boolean
  isLastItem: boolean
  /** Who reads the list: parents react, children see it. */
  userType: UserType
}

interface TransactionRowProps extends TransactionPlace, EmojiBubble {
  /**
   * Needed just for taking a reaction back; setting one goes by the transaction's id.
   */
  reactionId: string
  /** Empty without a reaction; none at all for one that we don't know. */
  emoji?: string
  /**
   * If empty, the parent's button reads "React" instead.
   */
  reactedByString: string
  setReaction: (reaction: {transactionId: string; reaction: string}) => void
  deleteTransactionsReaction: (ids: {transactionId: string; reactionId: string}) => void
}

export const TransactionRow = ({
  transaction: {transactionId, description, postedDate, amount},
  isInLastSection,
  isLastItem,
  userType,
  reactionId,
  emoji,
  reactedByString,
  setReaction,
  deleteTransactionsReaction,
  openEmojiBubble,
}: TransactionRowProps) => {
  // Shared by the button, which attaches it, and the bubble, which is opened with it.
  const anchor = useRef<View>(null)
  // The day that the service booked it on, wherever the reader is.
  const date = moment.utc(postedDate)

  // Nothing changes on the press itself, but once an emoji has been picked.
  const react = () =>
    openEmojiBubble({
      ref: anchor,
      // Picking the emoji already shown takes it back; another one replaces it. With 😎 shown, 😎
      // deletes the reaction and a different pick sets a new one. If the present emoji is unknown,
      // it equals no pick, so a pick sets.
      onEmojiSelected: (picked) =>
        picked === emoji
          ? deleteTransactionsReaction({transactionId, reactionId})
          : setReaction({transactionId, reaction: picked}),
    })

  // The last row of the last section gets 20 below instead of 10. A date that can't be read leaves
  // its line blank, where moment would print "Invalid date". A child still gets the label for an
  // unknown emoji, since missing is not the same as empty.
  return (
    <Box
      flexDirection="row"
      backgroundColor="white"
      px={30}
      pt={10}
      pb={isInLastSection && isLastItem ? 20 : 10}
    >
      <Box flex={4}>
        <Text variant="body1">{description}</Text>
        <Text variant="body2-book">
          {date.isValid() ? date.format(dateFormats.SHORT_MONTH_DAY_YEAR) : ''}
        </Text>
        {userType === UserType.Parent ? (
          <ReactionButton
            anchor={anchor}
            emoji={emoji}
            label={reactedByString || 'React'}
            to={description}
            onPress={react}
          />
        ) : null}
        {userType === UserType.Child && emoji !== '' ? (
          <ReactionLabel emoji={emoji} label={reactedByString} />
        ) : null}
      </Box>
      <Text variant="body1" ml={10}>
        {formatSum(amount)}
      </Text>
    </Box>
  )
}
