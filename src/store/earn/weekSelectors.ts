/*
 * Works out a child's running week from the stored payouts, instances and allowance. Active
 * payouts lead to their instances, which are sorted and then split by today's date into done, open
 * and overdue; the sums come straight from the payouts. `selectActiveEarnScreenData` joins it all
 * into one `EarnWeek`. Until the payouts have been fetched, the lists and task sums are
 * `undefined` instead of empty, so a screen can tell "not known yet" from "none".
 */
import type Decimal from 'decimal.js'
import {createSelector} from 'reselect'
import type {RootState} from '../types'
import {sumAmounts} from './amounts'
import {today} from './payDay'
import {normalizedTaskInstancesState, selectChildActiveTaskPayouts, selectChildAllowance} from './selectors'
import type {TaskInstance, TaskPayout} from './types'

/** One week of a child's earnings. A past one without a result has no fields at all. */
export interface EarnWeek {
  allowancePayoutAmount?: Decimal
  completedTaskPayoutAmount?: Decimal
  totalTaskPayoutAmount?: Decimal
  doneTaskInstanceIds?: string[]
  incompleteTaskInstanceIds?: string[]
  overdueTaskInstanceIds?: string[]
  /**
   * Ids of payouts, unlike the three lists above: these have no instances that could be listed.
   */
  notCompletableTaskPayoutIds?: string[]
  reason?: string
}

const isCompletable = ({taskInstances}: TaskPayout) => taskInstances.length > 0
const idsOf = (instances?: TaskInstance[]) => instances?.map(({taskInstanceId}) => taskInstanceId)

/**
 * Payouts without instances must stay out of the sum: `every` is true for an empty list, so
 * `selectChildCompletedActiveTaskPayoutAmount` would otherwise count them as earned. Payouts that
 * aren't known yet give `undefined`, not zero.
 */
export const sumTaskPayouts = (payouts?: readonly TaskPayout[]) =>
  payouts && sumAmounts(payouts.filter(isCompletable).map(({payoutAmount}) => payoutAmount))

export const selectChildCompletableActiveTaskPayouts = createSelector(
  selectChildActiveTaskPayouts,
  (payouts) => payouts?.filter(isCompletable),
)

export const selectChildNotCompletableActiveTaskPayouts = createSelector(
  selectChildActiveTaskPayouts,
  (payouts) => payouts?.filter((payout) => !isCompletable(payout)),
)

/**
 * Dates written as "YYYY-MM-DD" sort as text in the order of the calendar, so they needn't be
 * parsed.
 */
const byDueDate = (a: TaskInstance, b: TaskInstance) =>
  a.dueDate < b.dueDate ? -1 : a.dueDate > b.dueDate ? 1 : 0

/** Sorted by the day they are due; those of one day keep the order of their payouts. */
export const selectChildActiveTaskInstances = createSelector(
  selectChildCompletableActiveTaskPayouts,
  normalizedTaskInstancesState,
  (payouts, instances) =>
    payouts
      ?.flatMap(({taskInstances}) => taskInstances.map((id) => instances[id]))
      .filter((instance) => instance !== undefined)
      .sort(byDueDate),
)

/**
 * Each instance lands in exactly one list. One due today is still incomplete and becomes overdue
 * only the day after; a done one counts as done however late it was. `today` is an input of its
 * own because the split changes at midnight even if the store doesn't. Its text must have the form
 * of `dueDate` for the comparison to hold.
 */
const splitInstances = createSelector(selectChildActiveTaskInstances, today, (instances, day) => ({
  done: instances?.filter(({completedAt}) => !!completedAt),
  incomplete: instances?.filter(({completedAt, dueDate}) => !completedAt && dueDate >= day),
  overdue: instances?.filter(({completedAt, dueDate}) => !completedAt && dueDate < day),
}))

/**
 * This and the two selectors below read parts of one shared result, so the instances are split
 * once for all three.
 */
export const selectChildDoneActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).done
export const selectChildIncompleteActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).incomplete
export const selectChildOverdueActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).overdue

/**
 * Counts unfinished payouts too, so it is what the child can earn in the week, not what it has
 * earned so far.
 */
export const selectChildTotalActiveTaskPayoutAmount = createSelector(
  selectChildActiveTaskPayouts,
  sumTaskPayouts,
)

/** What the child has earned so far: a task pays when all of it is done. */
export const selectChildCompletedActiveTaskPayoutAmount = createSelector(
  selectChildActiveTaskPayouts,
  normalizedTaskInstancesState,
  (payouts, instances) =>
    sumTaskPayouts(
      payouts?.filter(({taskInstances}) => taskInstances.every((id) => !!instances[id]?.completedAt)),
    ),
)

/**
 * All inputs keep their identity while nothing they read has changed, so the same week object
 * comes back after unrelated changes to the store. An input that built a new list on each call
 * would undo that.
 */
export const selectActiveEarnScreenData = createSelector(
  selectChildAllowance,
  selectChildCompletedActiveTaskPayoutAmount,
  selectChildTotalActiveTaskPayoutAmount,
  splitInstances,
  selectChildNotCompletableActiveTaskPayouts,
  (allowance, completed, total, {done, incomplete, overdue}, notCompletable): EarnWeek => ({
    allowancePayoutAmount: sumAmounts([allowance?.payoutAmount]),
    completedTaskPayoutAmount: completed,
    totalTaskPayoutAmount: total,
    doneTaskInstanceIds: idsOf(done),
    incompleteTaskInstanceIds: idsOf(incomplete),
    overdueTaskInstanceIds: idsOf(overdue),
    notCompletableTaskPayoutIds: notCompletable?.map(({taskPayoutId}) => taskPayoutId),
  }),
)
