/*
 * Reads transactions and sets or deletes their reactions, keeping the store's separate maps in
 * step with the back end. Nested answers are split into records by id, and transactions point to
 * their reactions. Each request runs inside `track` and dispatches its own success action there,
 * batched with the changes that belong to it; that is why the last argument of `track` returns
 * false instead of a payload.
 */
import {batch} from '../batch'
import {setter} from '../handleActions'
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {requireList} from '../http/shape'
import {memberSchema} from '../members/schema'
import {getCurrentUserMemberId} from '../members/selectors'
import {setMemberTransactionIds} from '../members/setters'
import {type EntitySchema, mapById, normalise} from '../normalise'
import {freshId, track, type CallDescription, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {Reaction, ReactionsMap, TransactionsMap} from './types'

const reactionSchema: EntitySchema = {
  name: 'reactions',
  idKey: 'reactionId',
  nested: {reactedByUser: memberSchema},
  // Drops the reaction's link back to its transaction, which is stored on its own.
  shape: ({transaction: _transaction, ...reaction}) => reaction,
}

const transactionSchema: EntitySchema = {
  name: 'transactions',
  idKey: 'transactionId',
  nested: {reactions: reactionSchema},
}

interface TransactionMaps {
  transactions: TransactionsMap
  reactions: ReactionsMap
}

const setReactions = (reactions: ReactionsMap) =>
  ({type: 'REACTIONS/SET_REACTIONS', payload: {reactions}}) as const

const setTransactionReactionId = setter('TRANSACTIONS/SET_TRANSACTION_REACTION_ID')

const deleteTransactionReactionId = setter('TRANSACTIONS/DELETE_TRANSACTION_REACTION_ID')

/** Stores a list of transactions, with the reactions that they point to before them. */
const fetchTransactions =
  (
    call: CallDescription<'TRANSACTIONS/GET_CURRENT_USERS_TRANSACTIONS' | 'TRANSACTIONS/GET_TRANSACTIONS'>,
    addressOf: () => string,
    holderId?: string,
  ): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) =>
    track(
      dispatch,
      call,
      async () => {
        // `result` lists the ids in the answer's order, and `entities` holds the records by id: a
        // transaction `t1` with a reaction `r1` gives `['t1']` and one entry in each map.
        const {result, entities} = normalise<TransactionMaps>(
          requireList((await apiClient.get(addressOf())).data),
          transactionSchema,
        )
        // An empty list may leave a map out; the actions are then dispatched with empty maps.
        const {transactions = {}, reactions = {}} = entities
        const {type, requestId, memberId} = call
        batch(() => {
          dispatch(setReactions(reactions))
          // `memberId` is added only if the call names one, as `getTransactionsByMemberId` does.
          dispatch({type: `${type}_SUCCESS`, requestId, ...(memberId && {memberId}), transactions})
          // Comes last, so that the ids point to transactions already stored. Without a `holderId`
          // the list goes to the current user.
          dispatch(
            setMemberTransactionIds({
              memberId: holderId ?? getCurrentUserMemberId(getState()),
              transactionIds: result as string[],
            }),
          )
        })
      },
      () => false,
    )

export const getCurrentUsersTransactions = (requestId = freshId()) =>
  fetchTransactions({type: 'TRANSACTIONS/GET_CURRENT_USERS_TRANSACTIONS', requestId}, () => '/transactions')

/**
 * The member's id is passed twice: in the call it ends up in the success action, and as `holderId`
 * it says whose list is set.
 */
export const getTransactionsByMemberId = (memberId: string, requestId = freshId()) =>
  fetchTransactions(
    {type: 'TRANSACTIONS/GET_TRANSACTIONS', requestId, memberId},
    () => path`/users/${memberId}/transactions`,
    memberId,
  )

/** A transaction carries one reaction; a new one takes the old one's place. */
export const setReaction =
  (
    {transactionId, reaction}: {transactionId: string; reaction: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) => {
    const type = 'REACTIONS/SET_REACTION'
    return track(
      dispatch,
      {type, requestId},
      async () => {
        const {data} = await apiClient.put<Reaction>(path`/transactions/${transactionId}/reactions`, {
          reaction,
        })
        // The answer is a single reaction, turned into a map by id like those from a list.
        const reactions = mapById<Reaction>(data, reactionSchema)
        batch(() => {
          dispatch({type: `${type}_SUCCESS`, requestId, payload: {reactions}})
          // The transaction is pointed to its reaction only after that reaction has been stored.
          dispatch(setTransactionReactionId({transactionId, reactionId: data.reactionId}))
        })
      },
      () => false,
    )
  }

export const deleteTransactionsReaction =
  (
    ids: {transactionId: string; reactionId: string},
    requestId = freshId(),
  ): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) => {
    const type = 'REACTIONS/DELETE_REACTION'
    return track(
      dispatch,
      {type, requestId},
      async () => {
        // The address needs only the transaction; `reactionId` is for the store.
        await apiClient.delete(path`/transactions/${ids.transactionId}/reactions`)
        batch(() => {
          // The other way round from `setReaction`: the transaction lets go of the reaction before
          // the success action for the reaction itself.
          dispatch(deleteTransactionReactionId(ids))
          dispatch({type: `${type}_SUCCESS`, requestId, payload: ids})
        })
      },
      () => false,
    )
  }
