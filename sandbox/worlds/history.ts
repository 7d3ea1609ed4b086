/*
 * Plays a family's past into a world, day by day from firstDay to today, by calling the same
 * domain functions that handle purchases, tasks, transfers and pay days. Each event runs inside
 * at, which sets the world's clock to that moment and drops events that still lie ahead. Nothing
 * here is random: what happens follows from the day's count, a child's place among the active ones
 * and the number of records so far. The parent must be the first member, and the family must exist
 * before the first day is played.
 */
import {cardOf} from '../domains/cards'
import type {Member} from '../domains/members'
import {addRecipient, moveMoneyRequest, requestMoney} from '../domains/moneyRequests'
import {settlePayDays} from '../domains/payDay'
import {buy} from '../domains/purchases'
import {tickTask} from '../domains/tasks'
import {post, react, transactionsOf} from '../domains/transactions'
import {transfer} from '../domains/transfers'
import {addDays, weekday, type Day} from './days'
import {at} from './time'
import type {World} from './World'

export const WEEKS = 4

const SHOPS: [name: string, cents: number][] = [
  ['Queen Street Bakery', 6_45],
  ['Harbourfront Skating', 8_00],
  ['Maple Leaf Books', 17_84],
  ['City Transit', 3_35],
  ['Poutine Corner', 11_25],
  ['Lakeside Cinema', 14_50],
  ['Game Cave', 12_99],
  ['Bubble Tea House', 7_20],
]
const REACTIONS = ['😁', '😍', '😎', '🤔']

const doTasks = (world: World, child: Member, day: Day) => {
  const due = world.taskPayouts
    .filter(({memberId, isSettled}) => memberId === child.memberId && !isSettled)
    .flatMap(({taskInstances}) => taskInstances)
    .filter(({dueDate}) => dueDate === day)
  for (const {taskInstanceId} of due) tickTask(world, child, taskInstanceId, {completed: true})
}

/**
 * Shop and price follow from the purchases of the whole world. After nine of them comes SHOPS[1]
 * with 800 + (333 % 160) = 813 cents. A child who can't afford it buys nothing, so the count stays
 * and the next attempt meets the same shop and price.
 */
const spend = (world: World, child: Member) => {
  const purchases = world.transactions.filter(({transactionType}) => transactionType === 'PURCHASE').length
  const [shop, usual] = SHOPS[purchases % SHOPS.length]
  const cents = usual + ((purchases * 37) % 160)
  if (cardOf(world, child).balance > cents) buy(world, child, cents, shop)
}

const reactToNewest = (world: World, parent: Member, child: Member) => {
  // Taking the first entry apart throws if the child has no transactions, so one must exist before
  // this is called.
  const [{transactionId}] = transactionsOf(world, child)
  const reaction = REACTIONS[world.reactions.length % REACTIONS.length]
  react(world, parent, transactionId, {reaction})
}

const askGrandmother = (world: World, parent: Member) => {
  const grandmother = {name: 'Louise Tremblay', nickName: 'Grandma', email: 'louise@zunto.example'}
  const {recipientId} = addRecipient(world, parent, {...grandmother, notificationType: 'EMAIL'})
  const amount = '50.00'
  requestMoney(world, parent, {recipientId, amount, notificationType: 'EMAIL', saveTemplate: true})
}

/** Four weeks of an ordinary family, lived by the rules, so that every balance has its reasons. */
export const playHistory = (world: World, firstDay: Day) => {
  const today = world.today()
  const [parent, ...children] = world.members
  const active = children.filter(({registrationStatus}) => registrationStatus === 'activated')
  for (let day = firstDay, count = 0; day <= today; day = addDays(day, 1), count += 1) {
    // The first day is a Saturday too when makeWorld calls this, but no week has been played by
    // then, so count > 0 skips it.
    const isPayDay = weekday(day) === 0 && count > 0
    if (isPayDay) at(world, day, '03:00', () => settlePayDays(world))
    if (weekday(day) === 6) {
      at(world, day, '08:10', () => post(world, parent, 'DEPOSIT', 120_00, 'Added from ****4821'))
    }
    if (count === 9) at(world, day, '10:00', () => askGrandmother(world, parent))
    if (count === 10) at(world, day, '09:30', () => moveMoneyRequest(world, 'DEPOSIT_COMPLETE'))
    // Seeds spread events over days and children. On day 7 the first child has seed 21: 21 % 5 is
    // 1, so it shops, and 21 % 10 is 1, so the parent reacts that evening. Any seed that brings a
    // reaction also brings an attempt to shop earlier that day.
    const plans = active.map((child, index) => ({child, seed: count * 3 + index * 5}))
    for (const {child, seed} of plans) {
      if (seed % 5 === 1) at(world, day, '15:45', () => spend(world, child))
    }
    for (const {child, seed} of plans) {
      // Today's tasks stay open for whoever uses the world. Now and then a day is missed: the
      // first child's seed on day 14 is 42, and 42 % 19 is 4.
      if (day < today && seed % 19 !== 4) at(world, day, '17:20', () => doTasks(world, child, day))
    }
    for (const {child, seed} of plans) {
      if (seed % 11 === 6) {
        at(world, day, '15:50', () => transfer(world, parent, {toMemberId: child.memberId, amount: '10.00'}))
      }
      if (seed % 10 === 1) {
        at(world, day, '20:30', () => reactToNewest(world, parent, child))
      }
    }
  }
}
