/*
 * Describes the calls for allowances and tasks as entries for checkCalls, which has each refused
 * once before it succeeds. Parent and child reach the same data by different paths, so two reads
 * are listed twice and share one check. Those checks follow ids from one part of the store to
 * another, since payouts, templates, instances and allowances are kept in separate maps.
 */
import {moment} from '@/core/format/dates'
import {deleteChildAllowance, getChildAllowance, setChildAllowance} from '../earn/allowanceActions'
import {selectChildActiveTaskPayouts, selectChildAllowance} from '../earn/selectors'
import {
  createTaskTemplate,
  getActiveTaskPayouts,
  getPayoutChildResultsForPreviousPayoutDate,
  updateTaskInstance,
} from '../earn/taskActions'
import {checkCalls} from './checkCalls'
import type {Family} from './family'
import {task} from './fixtures'

/**
 * Takes the method at once and the family later, because Noah's id is known only when the test
 * runs.
 */
const allowancePath = (method: string) => (family: Family) =>
  `${method} /users/${family.id('Noah')}/allowance`
const allowance = ({state, id}: Family) => selectChildAllowance(state(), id('Noah'))?.payoutAmount

/**
 * The store must list the same unsettled payouts as the world, in the same order, and their
 * template and instance ids must lead to stored entries.
 */
const hasActivePayouts = ({state, id, world}: Family) => {
  const payouts = selectChildActiveTaskPayouts(state(), id('Noah')) ?? []
  const active = world.taskPayouts.filter(({memberId, isSettled}) => memberId === id('Noah') && !isSettled)
  expect(payouts.map(({taskPayoutId}) => taskPayoutId)).toEqual(active.map(({taskPayoutId}) => taskPayoutId))
  for (const {taskPayoutId, taskTemplate, taskInstances} of payouts) {
    expect(state().taskTemplates[taskTemplate].name).toBeTruthy()
    // Positions count from one: of three instances, index 0 reads '1 of 3'.
    taskInstances.forEach((instance, index) =>
      expect(state().taskInstances[instance]).toMatchObject({
        taskPayoutId,
        taskTemplateId: taskTemplate,
        position: `${index + 1} of ${taskInstances.length}`,
      }),
    )
  }
}

/**
 * Makes a new moment at each call, as `add` changes the one it is called on.
 */
const lastPayDay = () => moment().startOf('week')
/**
 * With a week that starts on 2026-03-01, day(-1) is '2026-02-28' and day(1) is '2026-03-02'.
 */
const day = (days: number) => lastPayDay().add(days, 'day').format('YYYY-MM-DD')

const hasResults = ({state, id}: Family) => {
  const {members, payoutChildResults, taskPayouts, allowances} = state()
  const [resultId = ''] = members[id('Noah')].payoutChildResultIds ?? []
  const {allowance: paid = '', completedTaskPayouts = [], ...result} = payoutChildResults[resultId]
  expect(allowances[paid]).toBeDefined()
  // Payouts done and not done are held as ids, and both kinds must be found among the stored
  // payouts.
  for (const payout of [...completedTaskPayouts, ...(result.incompletedTaskPayouts ?? [])])
    expect(taskPayouts[payout]).toBeDefined()
  // Past results must not show up as the child's active tasks.
  expect(members[id('Noah')].activeTaskPayouts).toBeUndefined()
}

checkCalls({
  getChildAllowance: {
    run: ({id}) => getChildAllowance(id('Noah')),
    request: allowancePath('GET'),
    stored: (family) => expect(allowance(family)).toBe('15.00'),
    error: 'failure',
  },
  'getChildAllowance of a child without one': {
    // Having no allowance is an ordinary answer: the call must still succeed, and nothing is
    // stored.
    prepare: ({world}) => {
      world.allowances = []
    },
    run: ({id}) => getChildAllowance(id('Noah')),
    request: allowancePath('GET'),
    stored: (family) => expect(allowance(family)).toBeUndefined(),
    error: 'failure',
  },
  setChildAllowance: {
    run: ({id}) => setChildAllowance(id('Noah'), 12.5),
    request: allowancePath('POST'),
    // The number 12.5 is sent as text with two decimals.
    sends: () => ({payoutAmount: '12.50'}),
    stored: (family) => {
      expect(allowance(family)).toBe('12.50')
      // checkCalls has waited for running requests by now, so payments loaded as a follow-up
      // count.
      expect(family.state().upcomingPayments).not.toHaveLength(0)
    },
    error: 'failure',
  },
  deleteChildAllowance: {
    // Loaded first, so that there is something to remove. Otherwise the check below would pass
    // without any effect of the call.
    known: ({id}) => getChildAllowance(id('Noah')),
    run: ({id}) => deleteChildAllowance(id('Noah')),
    request: allowancePath('DELETE'),
    stored: (family) => expect(allowance(family)).toBeUndefined(),
    error: 'failure',
  },
  getActiveTaskPayouts: {
    run: ({id}) => getActiveTaskPayouts(id('Noah')),
    // A parent names the child in the path; the child's own request below doesn't.
    request: ({id}) => `GET /users/${id('Noah')}/task-payouts/active`,
    stored: hasActivePayouts,
    error: 'failure',
  },
  'getActiveTaskPayouts, by the child': {
    by: 'Noah',
    run: ({id}) => getActiveTaskPayouts(id('Noah')),
    request: 'GET /task-payouts/active',
    stored: hasActivePayouts,
    error: 'failure',
  },
  getPayoutChildResultsForPreviousPayoutDate: {
    run: ({id}) =>
      getPayoutChildResultsForPreviousPayoutDate({memberId: id('Noah'), previousPayoutDate: lastPayDay()}),
    request: ({id}) => `GET /users/${id('Noah')}/payout-child-results`,
    // The range reaches one day to either side of the pay day.
    sends: () => ({startingDate: day(-1), endingDate: day(1)}),
    stored: hasResults,
    error: 'failure',
  },
  'getPayoutChildResultsForPreviousPayoutDate, by the child': {
    by: 'Noah',
    run: ({id}) =>
      getPayoutChildResultsForPreviousPayoutDate({memberId: id('Noah'), previousPayoutDate: lastPayDay()}),
    request: 'GET /payout-child-results',
    sends: () => ({startingDate: day(-1), endingDate: day(1)}),
    stored: hasResults,
    error: 'failure',
  },
  createTaskTemplate: {
    // With the list already loaded, the new task is expected at its end, where `stored` looks for
    // it.
    known: ({id}) => getActiveTaskPayouts(id('Noah')),
    run: ({id}) => createTaskTemplate({childMemberId: id('Noah'), body: task}),
    request: ({id}) => `POST /users/${id('Noah')}/task-templates`,
    // The time zone is added to the given task and depends on the machine, so any text will do.
    sends: () => ({...task, timeZone: expect.any(String)}),
    stored: ({state, id}) => {
      const payout = selectChildActiveTaskPayouts(state(), id('Noah'))!.at(-1)!
      expect(state().taskTemplates[payout.taskTemplate].name).toBe('Walk Biscuit')
      // A task that is done once has no place in a series, unlike the instances checked in
      // hasActivePayouts.
      expect(state().taskInstances[payout.taskInstances[0]]).not.toHaveProperty('position')
    },
    error: 'untracked',
  },
  updateTaskInstance: {
    by: 'Noah',
    // Opens the task again before the sign-in, so that ticking it off makes a difference.
    prepare: ({payout}) => {
      payout('Noah').taskInstances[0].completedAt = null
    },
    known: ({id}) => getActiveTaskPayouts(id('Noah')),
    run: ({payout}) =>
      updateTaskInstance({taskInstanceId: payout('Noah').taskInstances[0].taskInstanceId, completed: true}),
    request: ({payout}) => `PUT /task-instances/${payout('Noah').taskInstances[0].taskInstanceId}`,
    sends: () => ({completed: true}),
    stored: ({state, payout}) => {
      const {taskInstanceId, completedAt} = payout('Noah').taskInstances[0]
      // The due date and position come from the earlier load and must still be there after the
      // update.
      const {dueDate, position, ...instance} = state().taskInstances[taskInstanceId]
      expect(instance.completedAt).toBe(completedAt)
      expect([dueDate, position]).toEqual([expect.any(String), expect.stringMatching(/^1 of /)])
    },
    error: 'failure',
  },
})
