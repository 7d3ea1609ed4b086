import {updateCardBalance} from '../cards/actions'
import {fetchUpcomingPayments} from '../earn/allowanceActions'
import {loadInTurn} from '../requests/loadInTurn'
import {getCurrentUsersTransactions, getTransactionsByMemberId} from '../transactions/actions'
import {getMembers} from './actions'
import {currentUserState, isCurrentUserParent, sortedChildrenState} from './selectors'

/** What others may have changed meanwhile: cards, money, and the lists of it that have been opened. */
export const fetchFamilyNews = () =>
  loadInTurn(() => (dispatch, getState) => {
    const hasOpenedWallet = !!currentUserState(getState())?.transactions
    const isParent = isCurrentUserParent(getState())
    const shownChildren = isParent
      ? sortedChildrenState(getState()).filter(({transactions}) => transactions)
      : []
    return Promise.all([
      dispatch(getMembers()),
      dispatch(updateCardBalance()),
      ...(isParent ? [dispatch(fetchUpcomingPayments())] : []),
      ...(hasOpenedWallet ? [dispatch(getCurrentUsersTransactions())] : []),
      ...shownChildren.map(({memberId}) => dispatch(getTransactionsByMemberId(memberId))),
    ])
  })
