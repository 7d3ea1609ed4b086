/*
 * Reads transactions and reactions from the store and joins lists of ids to the records they name.
 * A member holds the ids in order and the transactions map holds the records, so the memoised
 * selectors recompute when either of these changes. The two by-period selectors pass the joined
 * list on to the weekly grouping.
 */
import {createSelector} from 'reselect'
import {currentUserState, getChildTransactionsIds, getParent} from '../members/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {groupTransactionByWeek} from './periods'
import type {TransactionsMap} from './types'

/**
 * Setting and deleting go to one `requestState`, so both share a single loading selector.
 */
export const {isLoading: selectReactionIsLoading, loadingTypes: REACTIONS_REQUESTS_LOADING_TYPES} =
  requestState('REACTIONS/SET_REACTION', 'REACTIONS/DELETE_REACTION')

const transactionsMap = (state: RootState) => state.transactions
/**
 * Keeps the order of the ids, and gives an empty list when there are none yet. Nothing is filtered
 * out, so the ids need their records in the map first.
 */
const recordsOf = (ids: readonly string[] = [], transactions: TransactionsMap) =>
  ids.map((id) => transactions[id])

/** Newest first, as they were served. */
export const getParentTransactions = createSelector(
  (state: RootState) => getParent(state)?.transactions,
  transactionsMap,
  recordsOf,
)
export const selectCurrentUsersTransactionsByPeriod = createSelector(
  (state: RootState) => currentUserState(state)?.transactions,
  transactionsMap,
  (ids, transactions) => groupTransactionByWeek(recordsOf(ids, transactions)),
)
export const selectChildTransactionsByPeriod = createSelector(
  getChildTransactionsIds,
  transactionsMap,
  (ids, transactions) => groupTransactionByWeek(recordsOf(ids, transactions)),
)

export const normalizedReactionsState = (state: RootState) => state.reactions
export const getReactionByReactionId = (state: RootState, reactionId: string) => state.reactions[reactionId]
