import {dayOf} from '../worlds/days'
import type {World} from '../worlds/World'
import {cardOf} from './cards'
import {text, type Input} from './input'
import {familyOf, nameOf, type Member} from './members'
import type {Cents} from './money'
import {notify} from './notifications'
import {notFound} from './Refusal'

export type TransactionType =
  | 'PROMO_CODE'
  | 'DEPOSIT'
  | 'TRANSFER'
  | 'WITHDRAWAL'
  | 'WITHDRAWAL_CANCELLED'
  | 'PURCHASE'
  | 'ALLOWANCE'
  | 'TASK'

export interface Transaction {
  transactionId: string
  memberId: string
  description: string
  /** Credits above zero. */
  amount: Cents
  postedDate: string
  transactionType: TransactionType
}

/** One to a transaction. */
export interface Reaction {
  reactionId: string
  transactionId: string
  reaction: string
  memberId: string
}

/** The only way in which money comes or goes: the balance and its history change together. */
export const post = (
  world: World,
  member: Member,
  transactionType: TransactionType,
  amount: Cents,
  description: string,
): Transaction => {
  const card = cardOf(world, member)
  const postedDate = world.timestamp()
  card.balance += amount
  card.lastUpdatedBalance = postedDate
  const transactionId = world.newId('transaction')
  const {memberId} = member
  const transaction = {transactionId, memberId, description, amount, postedDate, transactionType}
  world.transactions.push(transaction)
  return transaction
}

export const transactionsOf = (world: World, {memberId}: Member) =>
  world.transactions.filter((transaction) => transaction.memberId === memberId).reverse()

/** How often and how much a member's money moved one way, today and in this month. */
export const usage = (world: World, member: Member, type: TransactionType, direction: 1 | -1) => {
  const today = world.today()
  const sumUp = (period: string) => {
    const amounts = world.transactions
      .filter(
        ({memberId, transactionType, amount, postedDate}) =>
          memberId === member.memberId &&
          transactionType === type &&
          Math.sign(amount) === direction &&
          dayOf(new Date(postedDate), world.timeZone).startsWith(period),
      )
      .map(({amount}) => Math.abs(amount))
    return {count: amounts.length, total: amounts.reduce((sum, amount) => sum + amount, 0)}
  }
  return {day: sumUp(today), month: sumUp(today.slice(0, 7))}
}

const findTransaction = (world: World, caller: Member, transactionId: string): Transaction => {
  const family = familyOf(world, caller).map(({memberId}) => memberId)
  const found = world.transactions.find((transaction) => transaction.transactionId === transactionId)
  return found && family.includes(found.memberId) ? found : notFound('transaction')
}

export const removeReaction = (world: World, caller: Member, transactionId: string) => {
  findTransaction(world, caller, transactionId)
  world.reactions = world.reactions.filter((reaction) => reaction.transactionId !== transactionId)
}

export const react = (world: World, caller: Member, transactionId: string, input: Input) => {
  const transaction = findTransaction(world, caller, transactionId)
  const reaction = text(input, 'reaction')
  removeReaction(world, caller, transactionId)
  const given = {reactionId: world.newId('reaction'), transactionId, reaction, memberId: caller.memberId}
  world.reactions.push(given)
  for (const relative of familyOf(world, caller)) {
    if (relative.memberId !== transaction.memberId || relative === caller) continue
    notify(
      world,
      relative,
      'REACTION',
      `${nameOf(caller)} reacted ${reaction} to ${transaction.description}.`,
      'Reaction',
    )
  }
  return {reaction: given, transaction}
}
