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
}

export const showAllowance = (allowance: Allowance | undefined) =>
  allowance && {allowanceId: allowance.allowanceId, payoutAmount: toMoney(allowance.payoutAmount)}

export const findAllowance = (world: World, {memberId}: Member) =>
  world.allowances.find((allowance) => allowance.memberId === memberId)

export const readAllowance = (world: World, caller: Member, memberId: string) =>
  showAllowance(findAllowance(world, inCareOf(world, caller, memberId)))

export const deleteAllowance = (world: World, caller: Member, memberId: string) => {
  const child = childOf(world, caller, memberId)
  world.allowances = world.allowances.filter((allowance) => allowance.memberId !== child.memberId)
}

export const setAllowance = (world: World, caller: Member, childId: string, input: Input) => {
  const child = childOf(world, caller, childId)
  const payoutAmount = toCents(input.payoutAmount)
  if (payoutAmount <= 0) return refuse({message: 'An allowance is more than nothing.'})
  deleteAllowance(world, caller, childId)
  const allowance = {allowanceId: world.newId('allowance'), memberId: child.memberId, payoutAmount}
  world.allowances.push(allowance)
  notify(
    world,
    child,
    'MONEY_MOVEMENT',
    `${nameOf(caller)} has set your allowance to $${toMoney(payoutAmount)}.`,
  )
  return showAllowance(allowance)
}
