import {cardOf} from '../domains/cards'
import type {Member} from '../domains/members'
import {settlePayDay} from '../domains/payDay'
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
const EMOJIS = ['👏', '🎉', '😍', '🤔']

const doTasks = (world: World, child: Member, day: Day) => {
  const due = world.taskPayouts
    .filter(({memberId, isSettled}) => memberId === child.memberId && !isSettled)
    .flatMap(({taskInstances}) => taskInstances)
    .filter(({dueDate}) => dueDate === day)
  for (const {taskInstanceId} of due) tickTask(world, child, taskInstanceId, {completed: true})
}

const spend = (world: World, child: Member, seed: number) => {
  const [shop, cents] = SHOPS[seed % SHOPS.length]
  if (cardOf(world, child).balance > cents) buy(world, child, cents, shop)
}

/** A little extra, and what the child says to it. */
const treat = (world: World, parent: Member, child: Member, reaction: string) => {
  transfer(world, parent, {toMemberId: child.memberId, amount: '10.00'})
  const [{transactionId}] = transactionsOf(world, child)
  react(world, child, transactionId, {reaction})
}

/** Four weeks of an ordinary family, lived by the rules, so that every balance has its reasons. */
export const playHistory = (world: World, firstDay: Day) => {
  const today = world.today()
  const [parent, ...children] = world.members
  const active = children.filter(({registrationStatus}) => registrationStatus === 'activated')
  for (let day = firstDay, count = 0; day <= today; day = addDays(day, 1), count += 1) {
    const isPayDay = weekday(day) === 0 && count > 0
    if (isPayDay) at(world, day, '03:00', () => settlePayDay(world))
    if (weekday(day) === 6) {
      at(world, day, '08:10', () => post(world, parent, 'DEPOSIT', 120_00, 'Added from ****4821'))
    }
    const plans = active.map((child, index) => ({child, seed: count * 3 + index * 5}))
    for (const {child, seed} of plans) {
      if (seed % 4 === 1) at(world, day, '15:45', () => spend(world, child, seed))
    }
    for (const {child, seed} of plans) {
      if (day < today && seed % 7 !== 4) at(world, day, '17:20', () => doTasks(world, child, day))
    }
    for (const {child, seed} of plans) {
      if (seed % 11 === 6)
        at(world, day, '19:05', () => treat(world, parent, child, EMOJIS[count % EMOJIS.length]))
    }
  }
}
