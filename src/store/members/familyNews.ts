import {updateCardBalance} from '../cards/actions'
import {fetchUpcomingPayments} from '../earn/allowanceActions'
import {getCurrentUsersTransactions} from '../transactions/actions'
import type {AppThunk} from '../types'
import {getMembers} from './actions'
import {currentUserState, isCurrentUserParent} from './selectors'

/** What others may have changed meanwhile: cards, money, and where the wallet has been opened, what it lists. */
export const fetchFamilyNews = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {ok} = await dispatch(getMembers())
  if (!ok) return
  void dispatch(updateCardBalance())
  if (isCurrentUserParent(getState())) void dispatch(fetchUpcomingPayments())
  if (currentUserState(getState())?.transactions) void dispatch(getCurrentUsersTransactions())
}
