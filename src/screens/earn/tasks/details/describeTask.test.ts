/*
 * Checks how a task is described on a given day, and which note a parent or a child reads about
 * it. Both are pure functions of their input, so no store or clock is needed: the day is passed in
 * as a string. The cases walk through one week with pay day on March 7, and the notes are made
 * from real descriptions, so the two functions are tested together.
 */
import type {RepeatSchedule, TaskInstance} from '@/store/earn/types'
import {describeTask} from './describeTask'
import {noteOf} from './noteOf'

/**
 * Places in a week that begins with Saturday as 0, so Monday is 2 and Friday is 6.
 */
const MONDAY = 2
const WEDNESDAY = 4
const FRIDAY = 6

/**
 * Gives each listed date an instance, under a template for Monday, Wednesday and Friday. A weekday
 * left out of the list therefore comes back as notAvailable.
 */
const describeOn = (
  today: string,
  days: [dueDate: string, isDone?: boolean][],
  repeatSchedule: RepeatSchedule = 'WEEKLY',
) => {
  const instances: TaskInstance[] = days.map(([dueDate, isDone], index) => ({
    taskInstanceId: `i${index}`,
    dueDate,
    completedAt: isDone ? '2026-03-05T12:00:00Z' : null,
  }))
  const template = {
    taskTemplateId: 't',
    name: 'Feed Biscuit',
    category: 'PET_CARE' as const,
    repeatSchedule,
    momentRecurOptions: {rules: repeatSchedule === 'ONCE' ? [] : [{units: [MONDAY, WEDNESDAY, FRIDAY]}]},
  }
  const payout = {
    taskPayoutId: 'p',
    taskTemplate: 't',
    taskInstances: instances.map(({taskInstanceId}) => taskInstanceId),
    payoutAmount: '5.00',
    payoutDate: '2026-03-07',
  }
  const task = describeTask({instances, template, payout, today})
  // Joined into one string, so that a case pins the order of the days as well as their states.
  return {...task, days: task.days.map(({name, state}) => `${name} ${state}`).join()}
}

// The week from Saturday, February 28, to Friday, March 6.
test.each([
  ['2026-03-04', [], 'Mon notAvailable,Wed notAvailable,Fri notAvailable', 'recurringTaskIcon'],
  ['2026-03-04', [['2026-03-04'], ['2026-03-06']], 'Mon notAvailable,Wed toDo,Fri toDo', 'recurringTaskIcon'],
  [
    '2026-03-05',
    [['2026-03-02', true], ['2026-03-04'], ['2026-03-06']],
    'Mon done,Wed overdue,Fri toDo',
    'overdueTaskIcon',
  ],
  [
    '2026-03-07',
    [['2026-03-02', true], ['2026-03-04'], ['2026-03-06']],
    'Mon done,Wed missed,Fri missed',
    'incompleteTaskIcon',
  ],
  [
    '2026-03-06',
    [
      ['2026-03-02', true],
      ['2026-03-04', true],
      ['2026-03-06', true],
    ],
    'Mon done,Wed done,Fri done',
    'completedTaskIconNew',
  ],
] as [string, [string, boolean?][], string, string][])(
  'a weekly task on %s: %j',
  (today, due, days, badge) => {
    expect(describeOn(today, due)).toMatchObject({days, badge})
  },
)

test('each viewer reads what concerns them, and a child nothing of past weeks', () => {
  const late = describeOn('2026-03-05', [['2026-03-04']], 'ONCE')
  expect(noteOf(late, true, 'Saturday, March 7')).toMatch(
    /^This task is overdue but you will .* Saturday, March 7\.$/,
  )
  expect(noteOf(describeOn('2026-03-04', [['2026-03-04']], 'ONCE'), false, '')).toBeUndefined()
  expect(noteOf(describeOn('2026-03-04', [['2026-03-06']]), false, '')).toMatch(/^For this week your child/)
  // Today is the pay day itself, which already makes the week a past one.
  const past = describeOn('2026-03-07', [['2026-03-04']])
  expect(noteOf(past, true, '')).toBeUndefined()
  expect(noteOf(past, false, '')).toMatch('not viewing the current week')
})
