import {updateCardBalance} from '../cards/actions'
import {fetchUpcomingPayments} from '../earn/allowanceActions'
import {loadInTurn} from '../requests/loadInTurn'
import {getCurrentUsersTransactions} from '../transactions/actions'
import {getMembers} from './actions'
import {currentUserState, isCurrentUserParent} from './selectors'

/** What others may have changed meanwhile: cards, money, and where the wallet has been opened, what it lists. */
export const fetchFamilyNews = () =>
  loadInTurn(() => (dispatch, getState) => {
    const hasOpenedWallet = !!currentUserState(getState())?.transactions
    return Promise.all([
      dispatch(getMembers()),
      dispatch(updateCardBalance()),
      ...(isCurrentUserParent(getState()) ? [dispatch(fetchUpcomingPayments())] : []),
      ...(hasOpenedWallet ? [dispatch(getCurrentUsersTransactions())] : []),
    ])
  })
