import {createSelector} from 'reselect'
import {currentUserState, getChildTransactionsIds, getParent} from '../members/selectors'
import {selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {groupTransactionByWeek} from './periods'
import type {TransactionsMap} from './types'

const phases = (types: string[]) => ({
  loading: types.map((type) => `${type}_START`),
  error: types.map((type) => `${type}_ERROR`),
})

const fetches = phases(['TRANSACTIONS/GET_CURRENT_USERS_TRANSACTIONS', 'TRANSACTIONS/GET_TRANSACTIONS'])
export const TRANSACTIONS_REQUESTS_LOADING_TYPES = fetches.loading
export const TRANSACTIONS_REQUESTS_ERROR_TYPES = fetches.error

const reactionCalls = phases(['REACTIONS/SET_REACTION', 'REACTIONS/DELETE_REACTION'])
export const REACTIONS_REQUESTS_LOADING_TYPES = reactionCalls.loading
export const REACTIONS_REQUESTS_ERROR_TYPES = reactionCalls.error

/** Whoever's transactions are being fetched. */
export const selectTransactionsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, TRANSACTIONS_REQUESTS_LOADING_TYPES)

const transactionsMap = (state: RootState) => state.transactions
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
export const selectReactionIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, REACTIONS_REQUESTS_LOADING_TYPES)
