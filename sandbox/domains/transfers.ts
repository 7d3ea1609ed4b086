/*
 * Moves money between a parent and a child as two history entries, one for each side. The exported
 * call finds the receiver, turns away any other pairing and hands the sum in cents to an inner
 * step, which looks for a broken rule, posts both sides and tells the receiver. A refusal has to
 * throw, since the postings follow it without a branch of their own.
 */
import type {World} from '../worlds/World'
import {cardOf} from './cards'
import type {Input} from './input'
import {isParent, nameOf, parentOf, relativeOf, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {notify} from './notifications'
import {refuse} from './Refusal'
import {post, usage} from './transactions'

/** The first rule that the transfer breaks, with the bound that it names. */
const findBrokenRule = (world: World, sender: Member, receiver: Member, amount: Cents) => {
  const {limits} = world
  const senderRole = isParent(sender) ? 'PARENT' : 'CHILD'
  const receiverRole = isParent(receiver) ? 'PARENT' : 'CHILD'
  // The direction -1 counts sent money only, so transfers received don't use up the sender's
  // limits.
  const {day, month} = usage(world, sender, 'TRANSFER', -1)
  const maxBalance = isParent(receiver) ? limits.parentBalance : limits.childBalance
  // A child may send any sum.
  const minimum = isParent(sender) ? toCents(world.config.TRANSFER.MIN_SEND_AMOUNT) : 1
  // Above zero means broken, and reaching a limit exactly is allowed: 40.00 used, 30.00 asked and
  // a limit of 50.00 give 20.00 too much. For the sender's balance nothing counts as used and the
  // balance is the limit, so the sum may empty the card but not overdraw it.
  const money = (type: string, used: Cents, limit: Cents) => ({
    type,
    limit: toMoney(limit),
    exceeded: used + amount - limit,
  })
  // The 1 is the transfer being asked for: with a limit of 5, four earlier ones give 0 and pass,
  // five give 1 and fail.
  const count = (type: string, used: number, limit: number) => ({type, limit, exceeded: used + 1 - limit})
  const rules = [
    {type: 'MINIMUM_TRANSFER_AMOUNT', limit: toMoney(minimum), exceeded: minimum - amount},
    money(`${senderRole}_CARD_MIN_BALANCE`, 0, cardOf(world, sender).balance),
    money(`${receiverRole}_CARD_MAX_BALANCE`, cardOf(world, receiver).balance, maxBalance),
    count(`${senderRole}_DAILY_OCCURRENCE_TRANSFER_LIMIT`, day.count, limits.dailyTransfers),
    count(`${senderRole}_MONTHLY_OCCURRENCE_TRANSFER_LIMIT`, month.count, limits.monthlyTransfers),
    money(`${senderRole}_DAILY_MONETARY_TRANSFER_LIMIT`, day.total, limits.dailyTransferred),
    money(`${senderRole}_MONTHLY_MONETARY_TRANSFER_LIMIT`, month.total, limits.monthlyTransferred),
  ]
  // The order of the list decides which rule is named when several are broken.
  return rules.find(({exceeded}) => exceeded > 0)
}

const move = (world: World, sender: Member, receiver: Member, amount: Cents) => {
  const broken = findBrokenRule(world, sender, receiver, amount)
  if (broken) {
    const {type, limit, exceeded} = broken
    // Only a full card is the receiver's matter; the other rules report the sender's balance.
    const holder = type.includes('MAX_BALANCE') ? receiver : sender
    refuse({
      type,
      limit,
      exceededAmount: toMoney(exceeded),
      currentBalance: toMoney(cardOf(world, holder).balance),
      amountRequested: toMoney(amount),
    })
  }
  // Nothing is awaited between the check and these postings, so no other request can change the
  // balances in between.
  post(world, sender, 'TRANSFER', -amount, `Sent to ${nameOf(receiver)}`)
  post(world, receiver, 'TRANSFER', amount, `From ${nameOf(sender)}`)
  notify(world, receiver, 'MONEY_MOVEMENT', `${nameOf(sender)} sent you $${toMoney(amount)}.`)
  return {
    accountNewBalance: toMoney(cardOf(world, sender).balance),
    toAccountNewBalance: toMoney(cardOf(world, receiver).balance),
  }
}

/** A parent sends to a child, a child sends to the parent. */
export const transfer = (world: World, sender: Member, input: Input) => {
  const receiver = relativeOf(world, sender, input.toMemberId ?? input.childMemberId)
  // This also stops a child from sending to a sibling.
  if (receiver === sender || (!isParent(sender) && receiver !== parentOf(world, sender))) {
    return refuse({message: 'Money goes between parent and child.'}, 403)
  }
  return move(world, sender, receiver, toCents(input.amount))
}
