/*
 * Puts the child's card, its lock message and its buttons at the head of the transactions list, so
 * that all of it scrolls as one. Opening the screen loads transactions and balance together, and a
 * refresh repeats that and fetches the members as well. The card and its details button share one
 * handler and one flag from useRevealCardDetails.
 */
import {useRefresh} from '@/core/hooks/useRefresh'
import {Box} from '@/design-system/components/Box'
import {CardLockInfoMessage} from '@/screens/family/child-home/CardLockInfoMessage'
import {TransactionsList} from '@/screens/transactions/TransactionsList'
import {updateCardBalance} from '@/store/cards/actions'
import {isCurrentUserCardLocked} from '@/store/cards/selectors'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {getCurrentUsersTransactions} from '@/store/transactions/actions'
import type {AppThunk} from '@/store/types'
import {useRevealCardDetails} from '../card-details/useRevealCardDetails'
import {CardButtons} from './CardButtons'
import {ZuntoSmartCard} from './ZuntoSmartCard'

/** What was just paid is missing from the balance above, too. */
const loadWallet = () => (dispatch: Parameters<AppThunk>[0]) =>
  Promise.all([dispatch(getCurrentUsersTransactions()), dispatch(updateCardBalance())])

/** The child's Wallet: the card, and below it everything that was paid with it. */
export const ChildWalletScreen = () => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  // Takes away just the buttons below the card; the card itself stays and can still be pressed.
  const isLocked = useAppSelector(isCurrentUserCardLocked)
  // The member's id goes to the hook; loadWallet takes no argument, as both of its actions are for
  // the current user.
  const wallet = useLoadOnOpen(memberId, loadWallet)
  // A parent may have locked or unlocked the card.
  const refresh = useRefresh(() => Promise.all([wallet.reload(), dispatch(getMembers())]))
  // The flag turns the card over, while onPress goes to the card and to the button, so either one
  // reveals the details in the same way.
  const {onPress, toggleFlipCardAnimation} = useRevealCardDetails()
  return (
    <TransactionsList
      loading={wallet}
      sides={20}
      contentContainerStyle={{paddingVertical: 20}}
      refresh={refresh}
      header={
        <Box mb={20}>
          <CardLockInfoMessage mt={0} />
          <ZuntoSmartCard onPress={onPress} toggleFlipCardAnimation={toggleFlipCardAnimation} />
          {isLocked ? null : (
            <Box mt={10}>
              <CardButtons onSeeDetails={onPress} />
            </Box>
          )}
        </Box>
      }
    />
  )
}
