import {dayOf} from '../worlds/days'
import type {World} from '../worlds/World'
import {cardOf} from './cards'
import {text, type Input} from './input'
import {childOf, nameOf, type Member} from './members'
import type {Cents} from './money'
import {notify} from './notifications'
import {notFound} from './Refusal'

type TransactionType =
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

/** Parents react to what their children do with their money. */
const reactedTo = (world: World, caller: Member, transactionId: string) => {
  const transaction = world.transactions.find((each) => each.transactionId === transactionId)
  return transaction
    ? {transaction, child: childOf(world, caller, transaction.memberId)}
    : notFound('transaction')
}

export const removeReaction = (world: World, caller: Member, transactionId: string) => {
  reactedTo(world, caller, transactionId)
  world.reactions = world.reactions.filter((reaction) => reaction.transactionId !== transactionId)
}

/** Another reaction to the same transaction takes the place of the first. */
export const react = (world: World, caller: Member, transactionId: string, input: Input) => {
  const {transaction, child} = reactedTo(world, caller, transactionId)
  const reaction = text(input, 'reaction')
  const earlier = world.reactions.find((each) => each.transactionId === transactionId)
  const reactionId = earlier?.reactionId ?? world.newId('reaction')
  const given = {reactionId, transactionId, reaction, memberId: caller.memberId}
  removeReaction(world, caller, transactionId)
  world.reactions.push(given)
  // The application draws the last word of such a message as a picture.
  const message = `${nameOf(caller)} reacted to ${transaction.description} with ${reaction}`
  notify(world, child, 'REACTION', message, 'Transaction Reaction')
  return {reaction: given, transaction}
}
