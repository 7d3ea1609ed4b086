import {loadFamilyWithOwnCard, updateCardBalance} from '../cards/actions'
import {fetchUpcomingPayments} from '../earn/allowanceActions'
import {getInteracLoadRequests} from '../interac/actions'
import {selectPendingInteracLoadRequests} from '../interac/selectors'
import type {Load} from '../requests/useLoadOnOpen'
import {getCurrentUsersTransactions, getTransactionsByMemberId} from '../transactions/actions'
import {currentUserState, isCurrentUserParent, sortedChildrenState} from './selectors'

/** What others may have changed meanwhile: cards, money, what is on its way, and lists that have been opened. */
export const fetchFamilyNews: Load = () => (dispatch, getState) => {
  const state = getState()
  const isParent = isCurrentUserParent(state)
  const hasOpenedWallet = !!currentUserState(state)?.transactions
  const shownChildren = isParent ? sortedChildrenState(state).filter(({transactions}) => transactions) : []
  const isMoneyAskedFor = selectPendingInteracLoadRequests(state).length > 0
  return Promise.all([
    dispatch(loadFamilyWithOwnCard()),
    dispatch(updateCardBalance()),
    ...(isParent ? [dispatch(fetchUpcomingPayments())] : []),
    ...(isMoneyAskedFor ? [dispatch(getInteracLoadRequests())] : []),
    ...(hasOpenedWallet ? [dispatch(getCurrentUsersTransactions())] : []),
    ...shownChildren.map(({memberId}) => dispatch(getTransactionsByMemberId(memberId))),
  ])
}
