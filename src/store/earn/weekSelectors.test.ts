/*
 * Checks the next pay day, the running week and the remaining funds through selectors on a store
 * filled by dispatched actions. `at` stops the clock at a local time, and `family` makes one child
 * with the payouts a test needs. Real timers return after each test, so one that doesn't call `at`
 * runs on the real clock.
 */
import {UserType} from '../members/types'
import {partialAction, storeAfter} from '../testing/renderWithStore'
import {selectEarnScreenData, selectNextPayoutDate} from './historySelectors'
import {selectRemainingFunds} from './upcomingSelectors'

/**
 * The times carry no offset, so they are read in the zone of the machine. `nextTick` and
 * `setImmediate` stay real, so work queued on them still runs.
 */
const at = (time: string) =>
  jest.useFakeTimers({now: new Date(time), doNotFake: ['nextTick', 'setImmediate']})
afterEach(() => jest.useRealTimers())

const family = (
  createdAt: string,
  payouts: {date: string; instances: {dueDate: string; completedAt?: string}[]}[],
) => {
  const kid = {
    memberId: 'kid',
    userType: UserType.Child,
    createdAt,
    activeTaskPayouts: payouts.map((_, i) => `p${i}`),
  }
  const taskInstances: Record<string, object> = {}
  const taskPayouts = Object.fromEntries(
    payouts.map(({date, instances}, i) => {
      // Ids are made from positions: the second instance of the first payout is "i01", the first
      // of the second payout "i10".
      const ids = instances.map((instance, n) => {
        taskInstances[`i${i}${n}`] = {taskInstanceId: `i${i}${n}`, ...instance}
        return `i${i}${n}`
      })
      return [`p${i}`, {taskPayoutId: `p${i}`, payoutAmount: '2.50', payoutDate: date, taskInstances: ids}]
    }),
  )
  return storeAfter(
    {type: 'MEMBERS/SET_MEMBERS', payload: {kid}},
    {type: 'TASK_PAYOUTS/SET_TASK_PAYOUTS', payload: {taskPayouts}},
    {type: 'TASK_INSTANCES/SET_TASK_INSTANCES', payload: {taskInstances}},
  )
}

// Pay days here are Saturdays. On Saturday 7 March the next one is already the 14th, unless an
// active payout dated the 7th still stands. The last row is the Sunday on which clocks go back in
// much of North America.
test.each([
  ['2026-03-06T10:00:00', [], '2026-03-07'],
  ['2026-03-07T10:00:00', [], '2026-03-14'],
  ['2026-03-07T23:59:00', [], '2026-03-14'],
  ['2026-03-07T10:00:00', [{date: '2026-03-07', instances: []}], '2026-03-07'],
  ['2026-11-01T00:30:00', [], '2026-11-07'],
])('at %s with %p the next pay day is %s', (now, payouts, payDay) => {
  at(now)
  const store = family('2026-02-01T00:00:00Z', payouts)
  const date = selectNextPayoutDate(store.getState())
  expect(date.format('YYYY-MM-DD HH:mm')).toBe(`${payDay} 00:00`)
})

test('the active week splits its tasks by their day, and the past weeks follow', () => {
  at('2026-03-11T23:58:00')
  const store = family('2026-03-04T00:00:00Z', [
    {date: '2026-03-14', instances: [{dueDate: '2026-03-12'}, {dueDate: '2026-03-10'}]},
    {date: '2026-03-14', instances: [{dueDate: '2026-03-11', completedAt: '2026-03-11T10:00:00Z'}]},
    {date: '2026-03-14', instances: []},
  ])
  const [week, ...history] = selectEarnScreenData(store.getState(), 'kid')
  // Today is 11 March: "i00" is due on the 12th and still open, "i01" was due on the 10th, "i10"
  // is done, and "p2" has no instances.
  expect(week).toMatchObject({
    doneTaskInstanceIds: ['i10'],
    incompleteTaskInstanceIds: ['i00'],
    overdueTaskInstanceIds: ['i01'],
    notCompletableTaskPayoutIds: ['p2'],
  })
  // "p0" and "p1" make 5.00 in total, but only "p1" is wholly done; "p2" counts in neither sum.
  expect([week.completedTaskPayoutAmount?.toFixed(2), week.totalTaskPayoutAmount?.toFixed(2)]).toEqual([
    '2.50',
    '5.00',
  ])
  expect(history).toEqual([{}])
  // `toBe` asks for the same object, so this fails if the week is built anew without a change.
  expect(selectEarnScreenData(store.getState(), 'kid')[0]).toBe(week)
})

test('what is still to be paid is taken from the wallet exactly', () => {
  const store = family('2026-03-04T00:00:00Z', [])
  // As plain numbers these add up to 0.30000000000000004. One is a text, and neither has a date,
  // so both count as due.
  const upcomingPayments = [{amount: 0.1}, {amount: '0.2'}]
  store.dispatch(partialAction({type: 'UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS_SUCCESS', upcomingPayments}))
  // No card is in the store, so the balance is zero and the result falls below it.
  expect(selectRemainingFunds(store.getState()).toFixed()).toBe('-0.3')
})
