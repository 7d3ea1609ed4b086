/*
 * Lets a grown-up set, replace or delete a child's weekly allowance, and tells the child.
 * Allowances are ended, not removed, so the list keeps a history from which isPaidOn can judge any
 * pay day. Amounts are cents inside and become money only in showAllowance and in the messages.
 */
import type {Day} from '../worlds/days'
import type {World} from '../worlds/World'
import type {Input} from './input'
import {childOf, inCareOf, nameOf, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {notify} from './notifications'
import {refuse} from './Refusal'

/** Paid every Saturday. */
export interface Allowance {
  allowanceId: string
  memberId: string
  payoutAmount: Cents
  setOn: Day
  /** Deleted, or replaced by another one. */
  endedOn?: Day
}

export const showAllowance = (allowance: Allowance | undefined) =>
  allowance && {allowanceId: allowance.allowanceId, payoutAmount: toMoney(allowance.payoutAmount)}

/** Earlier ones, too. */
export const allowancesOf = (world: World, {memberId}: Member) =>
  world.allowances.filter((allowance) => allowance.memberId === memberId)

/**
 * There is at most one open allowance for a child, because setAllowance ends the old one before it
 * adds another.
 */
const findAllowance = (world: World, child: Member) =>
  allowancesOf(world, child).find(({endedOn}) => !endedOn)

/** What is changed on a pay day counts from the next one on, also before it is settled. */
export const isPaidOn = ({setOn, endedOn = '9999'}: Allowance, payDay: Day) =>
  setOn < payDay && payDay <= endedOn

export const readAllowance = (world: World, caller: Member, memberId: string) =>
  showAllowance(findAllowance(world, inCareOf(world, caller, memberId)))

/** Tells whether there was one. */
const endAllowance = (world: World, child: Member) => {
  // An allowance ended today is still paid if today is a pay day, while one set today is not.
  // Replacing $5 by $8 on a Saturday therefore pays $5 that day and $8 a week later, never both.
  const allowance = findAllowance(world, child)
  if (allowance) allowance.endedOn = world.today()
  return !!allowance
}

/**
 * Without an open allowance nothing changes, and the child gets no message.
 */
export const deleteAllowance = (world: World, caller: Member, memberId: string) => {
  const child = childOf(world, caller, memberId)
  if (!endAllowance(world, child)) return
  notify(world, child, 'MONEY_MOVEMENT', `${nameOf(caller)} has deleted your allowance.`)
}

export const setAllowance = (world: World, caller: Member, childId: string, input: Input) => {
  const child = childOf(world, caller, childId)
  const payoutAmount = toCents(input.payoutAmount)
  if (payoutAmount <= 0) return refuse({message: 'An allowance is more than nothing.'})
  // Comes after the check of the amount, so a refused one leaves the old allowance running, and
  // before the push, as otherwise a child's first allowance would be ended at once.
  endAllowance(world, child)
  const allowance = {
    allowanceId: world.newId('allowance'),
    memberId: child.memberId,
    payoutAmount,
    setOn: world.today(),
  }
  world.allowances.push(allowance)
  notify(
    world,
    child,
    'MONEY_MOVEMENT',
    `${nameOf(caller)} has set your allowance to $${toMoney(payoutAmount)}.`,
  )
  return showAllowance(allowance)
}
