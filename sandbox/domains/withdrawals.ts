/*
 * Lets a parent take money out by e-Transfer, and tells how much can go and which security answer
 * belongs to it. The limit that is reported and the check on a withdrawal both subtract the same
 * unspent bonus from the balance, so they must keep sharing that sum. A withdrawal passes the
 * funds check, then the day's and the month's limits, and only then is it posted and mailed.
 */
import type {World} from '../worlds/World'
import {cardOf} from './cards'
import {text, type Input} from './input'
import {send} from './mail'
import {requireParent, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {refuse} from './Refusal'
import {post, transactionsOf, usage} from './transactions'

const ANSWERS = ['maple-canoe-17', 'silver-otter-42', 'northern-lake-68']

/** Bonus money has to be spent, it can't be taken out. */
const unspentCredits = (world: World, parent: Member): Cents => {
  // Spending isn't matched to credits; the balance merely caps them. Credits of 20.00 leave 30.00
  // of a balance of 50.00 to take out, but nothing of a balance of 15.00.
  const credits = transactionsOf(world, parent)
    .filter(({transactionType}) => transactionType === 'PROMO_CODE')
    .reduce((sum, {amount}) => sum + amount, 0)
  return Math.min(credits, cardOf(world, parent).balance)
}

export const withdrawalLimits = (world: World, caller: Member) => {
  const parent = requireParent(caller)
  const credits = unspentCredits(world, parent)
  const available = cardOf(world, parent).balance - credits
  return {maxWithdrawalLimit: toMoney(available), unspentCredits: toMoney(credits)}
}

export const securityAnswer = (world: World, caller: Member) => {
  const parent = requireParent(caller)
  // Chosen by the parent's place among the members, then kept: index 4 gives 4 % 3 = 1, the second
  // answer.
  parent.securityAnswer ??= ANSWERS[world.members.indexOf(parent) % ANSWERS.length]
  return {securityAnswer: parent.securityAnswer}
}

export const withdraw = (world: World, caller: Member, input: Input) => {
  const parent = requireParent(caller)
  const email = text(input, 'email')
  const amount = toCents(input.amount)
  const {limits} = world
  const {day, month} = usage(world, parent, 'WITHDRAWAL', -1)
  if (amount <= 0 || amount > cardOf(world, parent).balance - unspentCredits(world, parent)) {
    return refuse({type: 'INSUFFICIENT_FUNDS'})
  }
  // The day comes first, so it is the one named when both periods are used up.
  for (const [period, {count, total}, maxCount, max] of [
    ['DAILY', day, limits.dailyWithdrawals, limits.dailyWithdrawn],
    ['MONTHLY', month, limits.monthlyWithdrawals, limits.monthlyWithdrawn],
  ] as const) {
    if (count >= maxCount) refuse({type: `WITHDRAW_${period}_OCCURRENCE_TRANSFER_LIMIT`, limit: maxCount})
    // Taking out exactly what is left of the limit gives 0 and passes.
    const exceeded = total + amount - max
    if (exceeded > 0) {
      const type = `WITHDRAW_${period}_MONETARY_TRANSFER_LIMIT`
      refuse({type, limit: toMoney(max), exceededAmount: toMoney(exceeded)})
    }
  }
  post(world, parent, 'WITHDRAWAL', -amount, 'Interac e-Transfer')
  send(world, {
    to: email,
    subject: `$${toMoney(amount)} from your Zunto wallet`,
    text: 'Accept the e-Transfer with the security answer that the application shows.',
  })
}
