/*
 * Holds transactions and reactions as maps by id, and upcoming payments as a list. Fetched maps
 * are merged into what is already held, while a fetched payment list replaces the former one. A
 * transaction holds only the ids of its reactions, so a change of reaction takes two actions: one
 * for the reaction's record and one for the id on its transaction.
 */
import {handleActions, merged, patched, withoutKey} from '../handleActions'
import type {ReactionsMap, TransactionsMap, UpcomingPayment} from './types'

const mergeFetched = (state: TransactionsMap, action: {transactions: TransactionsMap}) =>
  merged(state, action.transactions)

/**
 * A transaction that isn't held leaves the state object itself unchanged, so no partial record
 * appears and memoised selectors keep their results. Missing reactions count as an empty list.
 */
const setReactions = (state: TransactionsMap, id: string, change: (reactions: string[]) => string[]) =>
  id in state ? patched(state, id, {reactions: change(state[id].reactions ?? [])}) : state

/**
 * Setting replaces the whole list, while deleting takes out one id: from ['a', 'b'], setting 'c'
 * leaves ['c'] and deleting 'a' leaves ['b'].
 */
export const transactions = handleActions<TransactionsMap>(
  {},
  {
    'TRANSACTIONS/GET_CURRENT_USERS_TRANSACTIONS_SUCCESS': mergeFetched,
    'TRANSACTIONS/GET_TRANSACTIONS_SUCCESS': mergeFetched,
    'TRANSACTIONS/SET_TRANSACTION_REACTION_ID': (state, {payload: {transactionId, reactionId}}) =>
      setReactions(state, transactionId, () => [reactionId]),
    'TRANSACTIONS/DELETE_TRANSACTION_REACTION_ID': (state, {payload: {transactionId, reactionId}}) =>
      setReactions(state, transactionId, (reactions) => reactions.filter((id) => id !== reactionId)),
  },
)

export const reactions = handleActions<ReactionsMap>(
  {},
  {
    'REACTIONS/SET_REACTION_SUCCESS': (state, {payload}) => merged(state, payload.reactions),
    'REACTIONS/SET_REACTIONS': (state, {payload}) => merged(state, payload.reactions),
    'REACTIONS/DELETE_REACTION_SUCCESS': (state, {payload}) => withoutKey(state, payload.reactionId),
  },
)

/** What will still leave the parent's wallet. */
export const upcomingPayments = handleActions<UpcomingPayment[]>([], {
  'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS_SUCCESS': (_, action) => action.upcomingPayments,
})
