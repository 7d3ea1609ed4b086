/*
 * Works out from the present state which loads are worth sending, then dispatches them together
 * and waits for them all. The family and the card balance are always among them. A parent also
 * gets upcoming payments and news of each child, anybody else only their own tasks and allowance.
 */
import {batch} from '../batch'
import {loadFamilyWithOwnCard, updateCardBalance} from '../cards/actions'
import {fetchUpcomingPayments, getChildAllowance} from '../earn/allowanceActions'
import {selectIsAllowanceKnown} from '../earn/selectors'
import {getActiveTaskPayouts} from '../earn/taskActions'
import {getInteracLoadRequests} from '../interac/actions'
import {selectPendingInteracLoadRequests} from '../interac/selectors'
import type {Load} from '../requests/useLoadOnOpen'
import {getCurrentUsersTransactions, getTransactionsByMemberId} from '../transactions/actions'
import {currentUserState, getCurrentUserMemberId, isCurrentUserParent, sortedChildrenState} from './selectors'

/** What others may have changed meanwhile: cards, money, what is on its way, tasks, and what has been opened. */
export const fetchFamilyNews: Load = () => (dispatch, getState) => {
  // Everything below is decided on this one snapshot, so a child who first appears in the family
  // loaded here gets tasks fetched on the next run.
  const state = getState()
  const isParent = isCurrentUserParent(state)
  const hasOpenedWallet = !!currentUserState(state)?.transactions
  const children = isParent ? sortedChildrenState(state) : []
  const shownChildren = children.filter(({transactions}) => transactions)
  // Requests are fetched only while one may still bring money.
  const isMoneyAskedFor = selectPendingInteracLoadRequests(state).length > 0
  const earners = isParent ? children.map(({memberId}) => memberId) : [getCurrentUserMemberId(state)]
  // A parent's children are included once their allowance is known; a member who isn't a parent
  // always is.
  const withAllowance = earners.filter((memberId) => !isParent || selectIsAllowanceKnown(state, memberId))
  return batch(() =>
    Promise.all([
      dispatch(loadFamilyWithOwnCard()),
      dispatch(updateCardBalance()),
      ...(isParent ? [dispatch(fetchUpcomingPayments())] : []),
      ...(isMoneyAskedFor ? [dispatch(getInteracLoadRequests())] : []),
      ...(hasOpenedWallet ? [dispatch(getCurrentUsersTransactions())] : []),
      ...shownChildren.map(({memberId}) => dispatch(getTransactionsByMemberId(memberId))),
      ...earners.map((memberId) => dispatch(getActiveTaskPayouts(memberId))),
      ...withAllowance.map((memberId) => dispatch(getChildAllowance(memberId))),
    ]),
  )
}
