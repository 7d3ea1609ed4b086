/*
 * Plays pay days through on a clock that is moved by hand. The family helper makes a world with
 * one child whose wallet is empty, goTo sets the clock to a local time, and the tests then settle
 * late, early or twice over and look at balances, payouts, results and notifications. The zone
 * matters: pay days follow Toronto, while a task can be made on another zone's day.
 */
import {makeWorld} from '../worlds/makers'
import type {ChildRecipe} from '../worlds/recipe'
import {momentOf} from '../worlds/time'
import type {World} from '../worlds/World'
import {deleteAllowance, setAllowance} from './allowances'
import {cardOf} from './cards'
import {toMoney} from './money'
import {payDayResults, settlePayDays, upcomingPayments} from './payDay'
import {activePayouts, createTask, tickTask} from './tasks'

const TORONTO = 'America/Toronto'
const VANCOUVER = 'America/Vancouver'

/** On a Wednesday; the pay days around it are the 7th and the 14th. */
const family = (child: ChildRecipe = {}) => {
  // This is 11:00 in Toronto, which is on summer time by then.
  const now = '2026-03-11T15:00:00Z'
  const world = makeWorld({timeZone: TORONTO, now, children: [{balance: '0.00', ...child}]})
  const [parent, kid] = world.members
  return {world, parent, child: kid, balance: () => toMoney(cardOf(world, kid).balance)}
}

const goTo = (world: World, day: string, time: string, zone = TORONTO) =>
  world.setClock(momentOf(day, time, zone))

/**
 * With days the task is weekly, without them it is done once. The days count from the pay day: 0
 * is Saturday, 2 Monday and 6 Friday.
 */
const dishes = (days?: number[], start = '') => ({
  name: 'Dishes',
  category: 'OTHER',
  payoutAmount: '$3',
  repeatSchedule: days ? 'WEEKLY' : 'ONCE',
  momentRecurOptions: {start, rules: days ? [{measure: 'daysOfWeek', units: days}] : []},
})

test('a weekly task that is made on a pay day, before it is settled, is there once and paid once', () => {
  const {world, parent, child, balance} = family()
  // The 14th has come but is not settled yet, so the new task belongs to the week that is paid on
  // the 21st.
  goTo(world, '2026-03-14', '00:30')
  createTask(world, parent, child.memberId, dishes([2]))
  settlePayDays(world)
  const payouts = activePayouts(world, child, child.memberId)
  // A single date shows that settling the 14th didn't open the same week a second time.
  expect(payouts.map(({payoutDate}) => payoutDate)).toEqual(['2026-03-21'])
  tickTask(world, child, payouts[0].taskInstances[0].taskInstanceId, {completed: true})
  goTo(world, '2026-03-21', '03:00')
  settlePayDays(world)
  expect(balance()).toBe('3.00')
})

test('pay days that are settled late keep their own weeks, and what was agreed for them', () => {
  // Day 5 is Thursday the 12th, in the week that is paid on the 14th.
  const {world, parent, child, balance} = family({
    allowance: '10.00',
    tasks: [{name: 'Dishes', payoutAmount: '3.00', days: [5]}],
  })
  const [{taskInstances}] = activePayouts(world, child, child.memberId)
  tickTask(world, child, taskInstances[0].taskInstanceId, {completed: true})
  goTo(world, '2026-03-21', '08:00')
  setAllowance(world, parent, child.memberId, {payoutAmount: '25'})
  // Nothing is settled yet, so the 14th is still the next pay day. The 25.00 was set on the 21st
  // and starts with the pay day after it, the 28th. Each allowance shows up with one date, so the
  // 21st is not listed.
  expect(upcomingPayments(world, parent)).toMatchObject([
    {postedDate: '2026-03-14T00:00:00.000Z', amount: '10.00'},
    {postedDate: '2026-03-28T00:00:00.000Z', amount: '25.00'},
    {postedDate: '2026-03-14T00:00:00.000Z', amount: '3.00'},
  ])
  goTo(world, '2026-03-23', '12:00')
  settlePayDays(world)
  // The 14th pays 10.00 and 3.00. The 21st pays 10.00, still the old allowance, and nothing for
  // the dishes, which were not ticked that week.
  expect(balance()).toBe('23.00')
  const resultsOf = (startingDate: string, endingDate: string) =>
    payDayResults(world, parent, child.memberId, {startingDate, endingDate})
  expect(resultsOf('2026-03-13', '2026-03-15')).toMatchObject([
    {createdAt: '2026-03-14T00:00:00.000Z', allowance: {payoutAmount: '10.00'}, completedTaskPayouts: [{}]},
  ])
  expect(resultsOf('2026-03-20', '2026-03-22')).toMatchObject([
    {createdAt: '2026-03-21T00:00:00.000Z', allowance: {payoutAmount: '10.00'}, incompletedTaskPayouts: [{}]},
  ])
})

test('a child hears that its allowance was deleted, once', () => {
  const {world, parent, child} = family({allowance: '10.00'})
  // The world may hold notifications from its making; from here on the two deletions may add just
  // one.
  const before = world.notifications.length
  deleteAllowance(world, parent, child.memberId)
  deleteAllowance(world, parent, child.memberId)
  const [{memberId, message}, ...others] = world.notifications.slice(before)
  expect([memberId, message, others]).toEqual([child.memberId, 'Claire has deleted your allowance.', []])
})

test.each([
  ['before the week is paid in Toronto', false, '2026-03-14'],
  ['after it', true, '2026-03-21'],
])('a task of a Friday evening in Vancouver is due that day: %s', (_when, isPaid, payoutDate) => {
  const {world, parent, child} = family()
  // In Toronto it is 00:30 on Saturday the 14th by now, a pay day, while Vancouver still has
  // Friday the 13th.
  goTo(world, '2026-03-13', '21:30', VANCOUVER)
  if (isPaid) settlePayDays(world)
  const create = (days?: number[]) =>
    createTask(world, parent, child.memberId, {...dishes(days, '2026-03-13'), timeZone: VANCOUVER})
  const once = create()
  // Settling moves the payout on by a week, but the due date stays the day in Vancouver.
  expect([once.payoutDate, once.taskInstances[0].dueDate]).toEqual([payoutDate, '2026-03-13'])
  const weekly = create([0, 6])
  expect(weekly.payoutDate).toBe(payoutDate)
  // Before settling, the week runs from the 7th to the 13th; its Saturday lies before the start,
  // which leaves Friday. After settling, it runs from the 14th to the 20th and has both days.
  expect(weekly.taskInstances.map(({dueDate}) => dueDate)).toEqual(
    isPaid ? ['2026-03-14', '2026-03-20'] : ['2026-03-13'],
  )
})
