/*
 * Describes how nested records are taken apart by id: a transaction holds reactions, and a
 * reaction holds the member who reacted.
 */
import {memberSchema} from '../members/schema'
import type {EntitySchema} from '../normalise'

export const reactionSchema: EntitySchema = {
  name: 'reactions',
  idKey: 'reactionId',
  nested: {reactedByUser: memberSchema},
  // Drops the `transaction` field and keeps the rest of the reaction.
  shape: ({transaction: _transaction, ...reaction}) => reaction,
}

export const transactionSchema: EntitySchema = {
  name: 'transactions',
  idKey: 'transactionId',
  nested: {reactions: reactionSchema},
}
