/*
 * Joins a transaction with what the store knows of its reaction and hands both to the row, along
 * with callbacks that dispatch the changes. A change to the store comes back through the
 * selectors, which draw the row anew.
 */
import {emojis, getIndex} from '@/overlays/emoji-bubble/emojis'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getParentNicknameOrFirstName} from '@/store/members/selectors'
import {deleteTransactionsReaction, setReaction} from '@/store/transactions/actions'
import {getReactionByReactionId} from '@/store/transactions/selectors'
import {TransactionRow, type TransactionPlace} from './TransactionRow'
import {withEmojiBubble} from './withEmojiBubble'

/**
 * Made once for the module: made while rendering, it would be a new component type each time, and
 * React would remount the row.
 */
const Row = withEmojiBubble(TransactionRow)

/** A row of a list by weeks, with the parent's reaction. */
export const TransactionSectionListItem = (place: TransactionPlace) => {
  const dispatch = useAppDispatch()
  // The first reaction alone counts, even if the transaction lists more.
  const reactionId = place.transaction.reactions?.[0] ?? ''
  // Selects the text and not the object around it, so a new object with the same reaction doesn't
  // redraw the row.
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
