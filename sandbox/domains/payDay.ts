/*
 * Pays children what they have earned from their parent's card, and shows past and coming pay
 * days. settlePayDays takes the days that are due one after the other: settleChild closes a
 * child's payouts, records a result and moves the money, then openWeek gives repeating tasks their
 * next payout. payDayResults reads those records, while upcomingPayments works from what is still
 * unsettled and changes nothing.
 */
import {latest, type Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {allowancesOf, isPaidOn, showAllowance, type Allowance} from './allowances'
import {findCard, cardOf} from './cards'
import {familyOf, inCareOf, isParent, nameOf, parentOf, requireParent, type Member} from './members'
import {toMoney, type Cents} from './money'
import {notify} from './notifications'
import {refuse} from './Refusal'
import {isDone, nextPayDay, openPayout, payDayAfter, showPayout, type TaskPayout} from './tasks'
import {post} from './transactions'

/** How one pay day ended for one child. */
export interface PayDayResult {
  payoutChildResultId: string
  memberId: string
  payDay: Day
  allowance?: Allowance
  payouts: TaskPayout[]
  /** Present when the money didn't move. */
  reason?: string
}

const settleChild = (world: World, child: Member, payDay: Day) => {
  const parent = parentOf(world, child)
  // Earlier dates count too, so a payout that was passed over is caught up with; later weeks stay
  // open.
  const payouts = world.taskPayouts.filter(
    ({memberId, isSettled, payoutDate}) => memberId === child.memberId && !isSettled && payoutDate <= payDay,
  )
  const allowance = allowancesOf(world, child).find((each) => isPaidOn(each, payDay))
  const done = payouts.filter(isDone)
  // An allowance of 10.00 and a finished task of 3.00 make 13.00; without an allowance the sum
  // starts at 0.
  const total = done.reduce((sum, {payoutAmount}) => sum + payoutAmount, allowance?.payoutAmount ?? 0)
  // Unfinished payouts are closed too, and before the money is checked: neither they nor a failed
  // payment come up again on the next pay day.
  for (const payout of payouts) payout.isSettled = true
  if (!allowance && payouts.length === 0) return
  // It is all or nothing, and a balance that equals the total is enough.
  const reason = total > cardOf(world, parent).balance ? 'PARENT_CARD_MIN_BALANCE' : undefined
  // Recorded whether or not the money moves. The result holds the payouts themselves, not copies,
  // so payDayResults sorts them into done and not done when it is asked.
  world.payDayResults.push({
    payoutChildResultId: world.newId('result'),
    memberId: child.memberId,
    payDay,
    allowance,
    payouts,
    reason,
  })
  if (reason) {
    notify(world, parent, 'FAILURE', `There was not enough money to pay ${nameOf(child)}.`)
    return
  }
  // A week in which nothing was earned keeps its result but moves no money and tells nobody.
  if (total === 0) return
  // One sum leaves the parent's card and arrives in parts: 13.00 out, then 10.00 and 3.00 in.
  post(world, parent, 'TRANSFER', -total, `${nameOf(child)}’s earnings`)
  if (allowance) post(world, child, 'ALLOWANCE', allowance.payoutAmount, 'Allowance')
  for (const payout of done) {
    const template = world.taskTemplates.find(({taskTemplateId}) => taskTemplateId === payout.taskTemplateId)
    post(world, child, 'TASK', payout.payoutAmount, template?.name ?? 'Task')
  }
  notify(world, child, 'MONEY_MOVEMENT', `You have earned $${toMoney(total)}.`)
}

/** A task that was made on the pay day, before it was settled, has this week already. */
const openWeek = (world: World, payDay: Day) => {
  const open = new Set(
    world.taskPayouts.filter(({payoutDate}) => payoutDate > payDay).map(({taskTemplateId}) => taskTemplateId),
  )
  for (const template of world.taskTemplates) {
    if (!template.isDeleted && template.repeatSchedule !== 'ONCE' && !open.has(template.taskTemplateId))
      openPayout(world, template, payDay)
  }
}

/** Settles every pay day that has come, each once and by itself, however late, and opens the week after it. */
export const settlePayDays = (world: World) => {
  // Nothing is due yet, so the caller hears 409 and which day comes next.
  if (nextPayDay(world) > world.today()) {
    return refuse(
      {message: `${world.settledPayDay} is settled; the next pay day is ${nextPayDay(world)}.`},
      409,
    )
  }
  // Moving settledPayDay is what brings the loop forward. On 23 March, with the 14th still open,
  // it settles the 14th and the 21st and stops at the 28th.
  while (nextPayDay(world) <= world.today()) {
    const payDay = nextPayDay(world)
    world.settledPayDay = payDay
    for (const member of world.members) {
      // Payouts of a child without a card stay unsettled, and the first pay day after it has one
      // takes them in.
      if (!isParent(member) && !member.inviteCancelledAt && findCard(world, member)) {
        settleChild(world, member, payDay)
      }
    }
    openWeek(world, payDay)
  }
}

/**
 * A label for the day, always in UTC; it doesn't say when the money moved.
 */
const midnight = (payDay: Day) => `${payDay}T00:00:00.000Z`

/**
 * Both ends belong to the range. Days are compared as text, so the defaults let everything
 * through.
 */
export const payDayResults = (
  world: World,
  caller: Member,
  childId: string,
  {startingDate = '', endingDate = '9999'}: Record<string, string>,
) => {
  const child = inCareOf(world, caller, childId)
  return world.payDayResults
    .filter(
      ({memberId, payDay}) => memberId === child.memberId && payDay >= startingDate && payDay <= endingDate,
    )
    .map(({payoutChildResultId, payDay, reason, allowance, payouts}) => ({
      payoutChildResultId,
      // The application finds its week by this.
      createdAt: midnight(payDay),
      reason,
      allowance: showAllowance(allowance),
      completedTaskPayouts: payouts.filter(isDone).map((payout) => showPayout(world, payout)),
      incompletedTaskPayouts: payouts
        .filter((payout) => !isDone(payout))
        .map((payout) => showPayout(world, payout)),
    }))
}

const upcoming = (description: string, payDay: Day, cents: Cents) => ({
  description,
  postedDate: midnight(payDay),
  amount: toMoney(cents),
})

/** What the coming pay days will take from the parent's wallet, if all is done that can be. */
export const upcomingPayments = (world: World, caller: Member) =>
  familyOf(world, requireParent(caller)).flatMap((child) => {
    // The later of two days: the next one to settle, and the first one after the allowance was
    // set. With the 14th next and an allowance set on the 21st, that is the 28th. Allowances that
    // aren't paid on their day drop out.
    const allowances = allowancesOf(world, child)
      .map((allowance) => ({allowance, payDay: latest(nextPayDay(world), payDayAfter(allowance.setOn))}))
      .filter(({allowance, payDay}) => isPaidOn(allowance, payDay))
    const earnable = world.taskPayouts.filter(
      ({memberId, isSettled, taskInstances}) =>
        memberId === child.memberId && !isSettled && taskInstances.length > 0,
    )
    const payDays = [...new Set(earnable.map(({payoutDate}) => payoutDate))].sort()
    return [
      ...allowances.map(({allowance, payDay}) =>
        upcoming(`${nameOf(child)}’s allowance`, payDay, allowance.payoutAmount),
      ),
      ...payDays.map((payDay) => {
        // Payouts of the same day are added up into one entry, whether done or not.
        const due = earnable.filter(({payoutDate}) => payoutDate === payDay)
        const cents = due.reduce((sum, {payoutAmount}) => sum + payoutAmount, 0)
        return upcoming(`${nameOf(child)}’s tasks`, payDay, cents)
      }),
    ]
  })
