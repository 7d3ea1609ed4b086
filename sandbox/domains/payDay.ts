import {addDays, dayOf, startOfWeek, type Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {findAllowance, showAllowance, type Allowance} from './allowances'
import {findCard, cardOf} from './cards'
import {familyOf, inCareOf, isParent, nameOf, parentOf, requireParent, type Member} from './members'
import {toMoney, type Cents} from './money'
import {notify} from './notifications'
import {refuse} from './Refusal'
import {isDone, openPayout, payDayAfter, showPayout, type TaskPayout} from './tasks'
import {post} from './transactions'

/** How one pay day ended for one child. */
export interface PayDayResult {
  payoutChildResultId: string
  memberId: string
  createdAt: string
  allowance?: Allowance
  payouts: TaskPayout[]
  /** Present when the money didn't move. */
  reason?: string
}

const settleChild = (world: World, child: Member, payDay: Day) => {
  const parent = parentOf(world, child)
  const payouts = world.taskPayouts.filter(
    ({memberId, isSettled, payoutDate}) => memberId === child.memberId && !isSettled && payoutDate <= payDay,
  )
  const allowance = findAllowance(world, child)
  const done = payouts.filter(isDone)
  const total = done.reduce((sum, {payoutAmount}) => sum + payoutAmount, allowance?.payoutAmount ?? 0)
  for (const payout of payouts) payout.isSettled = true
  if (!allowance && payouts.length === 0) return
  const reason = total > cardOf(world, parent).balance ? 'PARENT_CARD_MIN_BALANCE' : undefined
  world.payDayResults.push({
    payoutChildResultId: world.newId('result'),
    memberId: child.memberId,
    createdAt: world.timestamp(),
    allowance,
    payouts,
    reason,
  })
  if (reason) {
    notify(world, parent, 'FAILURE', `There was not enough money to pay ${nameOf(child)}.`)
    return
  }
  if (total === 0) return
  post(world, parent, 'TRANSFER', -total, `${nameOf(child)}’s earnings`)
  if (allowance) post(world, child, 'ALLOWANCE', allowance.payoutAmount, 'Allowance')
  for (const payout of done) {
    const template = world.taskTemplates.find(({taskTemplateId}) => taskTemplateId === payout.taskTemplateId)
    post(world, child, 'TASK', payout.payoutAmount, template?.name ?? 'Task')
  }
  notify(world, child, 'MONEY_MOVEMENT', `You have earned $${toMoney(total)}.`)
}

const openWeek = (world: World, payDay: Day) => {
  for (const template of world.taskTemplates) {
    if (!template.isDeleted && template.repeatSchedule !== 'ONCE') openPayout(world, template, payDay)
  }
}

/** Settles the newest pay day for every child, then opens the next week. Each pay day is settled once. */
export const settlePayDay = (world: World) => {
  const payDay = startOfWeek(world.today())
  if (world.settledPayDay >= payDay) {
    return refuse({message: `${payDay} is settled; the next pay day is ${addDays(payDay, 7)}.`}, 409)
  }
  world.settledPayDay = payDay
  for (const member of world.members) {
    if (!isParent(member) && !member.inviteCancelledAt && findCard(world, member)) {
      settleChild(world, member, payDay)
    }
  }
  openWeek(world, payDay)
}

export const payDayResults = (
  world: World,
  caller: Member,
  childId: string,
  {startingDate = '', endingDate = '9999'}: Record<string, string>,
) => {
  const child = inCareOf(world, caller, childId)
  return world.payDayResults
    .filter(({memberId, createdAt}) => {
      const day = dayOf(new Date(createdAt), world.timeZone)
      return memberId === child.memberId && day >= startingDate && day <= endingDate
    })
    .map(({payoutChildResultId, createdAt, reason, allowance, payouts}) => ({
      payoutChildResultId,
      createdAt,
      reason,
      allowance: showAllowance(allowance),
      completedTaskPayouts: payouts.filter(isDone).map((payout) => showPayout(world, payout)),
      incompletedTaskPayouts: payouts
        .filter((payout) => !isDone(payout))
        .map((payout) => showPayout(world, payout)),
    }))
}

/** The pay day that is still to be settled. */
const nextPayDay = (world: World): Day => {
  const latest = startOfWeek(world.today())
  return world.settledPayDay < latest ? latest : payDayAfter(world.today())
}

const upcoming = (description: string, payDay: Day, cents: Cents) => ({
  description,
  postedDate: `${payDay}T00:00:00.000Z`,
  amount: toMoney(cents),
})

/** What the coming pay days will take from the parent's wallet, if all is done that can be. */
export const upcomingPayments = (world: World, caller: Member) =>
  familyOf(world, requireParent(caller)).flatMap((child) => {
    const allowance = findAllowance(world, child)
    const earnable = world.taskPayouts.filter(
      ({memberId, isSettled, taskInstances}) =>
        memberId === child.memberId && !isSettled && taskInstances.length > 0,
    )
    const payDays = [...new Set(earnable.map(({payoutDate}) => payoutDate))].sort()
    return [
      ...(allowance
        ? [upcoming(`${nameOf(child)}’s allowance`, nextPayDay(world), allowance.payoutAmount)]
        : []),
      ...payDays.map((payDay) => {
        const due = earnable.filter(({payoutDate}) => payoutDate === payDay)
        const cents = due.reduce((sum, {payoutAmount}) => sum + payoutAmount, 0)
        return upcoming(`${nameOf(child)}’s tasks`, payDay, cents)
      }),
    ]
  })
