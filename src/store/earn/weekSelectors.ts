import Decimal from 'decimal.js'
import {createSelector} from 'reselect'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {DecimalConstants} from '@/core/DecimalConstants'
import {getCurrentUserCard} from '../cards/selectors'
import {
  getChildPayoutChildResultsIds,
  getMemberById,
  selectAllChildActiveTaskPayoutIds,
} from '../members/selectors'
import {selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {nextPayDayAfter, payDateOfResult, today} from './payDay'
import {
  normalizedTaskInstancesState,
  normalizedTaskPayoutsState,
  selectAllowance,
  selectChildActiveTaskPayouts,
  selectChildAllowance,
} from './selectors'
import type {PayoutChildResult, TaskInstance, TaskPayout} from './types'

/** One week of a child's earnings. A past one without a result has no fields at all. */
export interface EarnWeek {
  allowancePayoutAmount?: Decimal
  completedTaskPayoutAmount?: Decimal
  totalTaskPayoutAmount?: Decimal
  doneTaskInstanceIds?: string[]
  incompleteTaskInstanceIds?: string[]
  overdueTaskInstanceIds?: string[]
  notCompletableTaskPayoutIds?: string[]
  reason?: string
}

type Payouts = Record<string, TaskPayout>

const isCompletable = ({taskInstances}: TaskPayout) => taskInstances.length > 0
const idsOf = (instances?: TaskInstance[]) => instances?.map(({taskInstanceId}) => taskInstanceId)
const add = (amounts: (number | string)[]) =>
  amounts.reduce((sum: Decimal, amount) => sum.plus(amount), DecimalConstants.ZERO)

export const sumTaskPayouts = (payouts?: readonly TaskPayout[]) =>
  payouts && add(payouts.filter(isCompletable).map(({payoutAmount}) => payoutAmount))

/** The next pay day for the whole family: an unsettled one counts until it is settled. */
export const selectNextPayoutDate = createSelector(
  normalizedTaskPayoutsState,
  selectAllChildActiveTaskPayoutIds,
  today,
  (payouts: Payouts, ids, day) =>
    ids
      .map((id) => moment(payouts[id]?.payoutDate ?? '', dateFormats.LONG_YEAR_MONTH_DAY, true))
      .reduce(
        (earliest, date) => (date.isValid() && date.isBefore(earliest) ? date : earliest),
        nextPayDayAfter(day),
      ),
)

export const selectChildCompletableActiveTaskPayouts = createSelector(
  selectChildActiveTaskPayouts,
  (payouts) => payouts?.filter(isCompletable),
)

export const selectChildNotCompletableActiveTaskPayouts = createSelector(
  selectChildActiveTaskPayouts,
  (payouts) => payouts?.filter((payout) => !isCompletable(payout)),
)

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

const splitInstances = createSelector(selectChildActiveTaskInstances, today, (instances, day) => ({
  done: instances?.filter(({completedAt}) => !!completedAt),
  incomplete: instances?.filter(({completedAt, dueDate}) => !completedAt && dueDate >= day),
  overdue: instances?.filter(({completedAt, dueDate}) => !completedAt && dueDate < day),
}))

export const selectChildDoneActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).done
export const selectChildIncompleteActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).incomplete
export const selectChildOverdueActiveTaskInstances = (state: RootState, memberId?: string) =>
  splitInstances(state, memberId).overdue

export const selectActiveEarnScreenData = createSelector(
  selectChildAllowance,
  selectChildActiveTaskPayouts,
  splitInstances,
  normalizedTaskInstancesState,
  (allowance, payouts, {done, incomplete, overdue}, instances): EarnWeek => {
    const isDone = ({taskInstances}: TaskPayout) => taskInstances.every((id) => !!instances[id]?.completedAt)
    return {
      allowancePayoutAmount: new Decimal(allowance?.payoutAmount || 0),
      completedTaskPayoutAmount: sumTaskPayouts(payouts?.filter(isDone)),
      totalTaskPayoutAmount: sumTaskPayouts(payouts),
      doneTaskInstanceIds: idsOf(done),
      incompleteTaskInstanceIds: idsOf(incomplete),
      overdueTaskInstanceIds: idsOf(overdue),
      notCompletableTaskPayoutIds: payouts
        ?.filter((payout) => !isCompletable(payout))
        .map(({taskPayoutId}) => taskPayoutId),
    }
  },
)

/** The child's results by the pay day that they belong to. */
export const selectPayoutChildResultsByPayoutDate = createSelector(
  (state: RootState) => state.payoutChildResults,
  getChildPayoutChildResultsIds,
  (results, ids = []) => {
    const byDate: Record<string, PayoutChildResult> = {}
    for (const id of ids) {
      const date = results[id] && payDateOfResult(results[id].createdAt)
      if (date) byDate[date] = results[id]
    }
    return byDate
  },
)

const weekOfResult = (
  result: PayoutChildResult,
  payouts: Payouts,
  allowance: number | string = 0,
): EarnWeek => {
  const named = (ids: string[] = []) => ids.map((id) => payouts[id]).filter((payout) => payout !== undefined)
  const paid = named(result.completedTaskPayouts)
  const unpaid = named(result.incompletedTaskPayouts)
  return {
    allowancePayoutAmount: new Decimal(allowance),
    completedTaskPayoutAmount: sumTaskPayouts(paid),
    totalTaskPayoutAmount: sumTaskPayouts([...paid, ...unpaid]),
    doneTaskInstanceIds: paid.flatMap(({taskInstances}) => taskInstances),
    incompleteTaskInstanceIds: unpaid.flatMap(({taskInstances}) => taskInstances),
    reason: result.reason,
  }
}

/** The past pay days since the child came, newest first. */
export const selectHistoryEarnScreenData = createSelector(
  selectNextPayoutDate,
  getMemberById,
  selectPayoutChildResultsByPayoutDate,
  normalizedTaskPayoutsState,
  selectAllowance,
  (nextPayDay, member, results, payouts, allowances) => {
    const weeks: EarnWeek[] = []
    if (!member) return weeks
    const floor = moment.utc(member.createdAt)
    const payDay = nextPayDay.clone().subtract(1, 'week')
    for (; payDay.isAfter(floor); payDay.subtract(1, 'week')) {
      const result = results[formatDate(payDay, dateFormats.LONG_YEAR_MONTH_DAY)]
      weeks.push(
        result ? weekOfResult(result, payouts, allowances[result.allowance ?? '']?.payoutAmount) : {},
      )
    }
    return weeks
  },
)

/** The active week, and the past ones after it. */
export const selectEarnScreenData = createSelector(
  selectActiveEarnScreenData,
  selectHistoryEarnScreenData,
  (active, history) => [active, ...history],
)

const UPCOMING_LOADING = ['UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS_START']
export const selectUpcomingPayments = (state: RootState) => state.upcomingPayments
export const selectUpcomingPaymentsIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, UPCOMING_LOADING)
export const selectUpcomingPaymentsTotal = createSelector(selectUpcomingPayments, (payments) =>
  add(payments.map(({amount}) => amount)),
)
/** What the wallet will hold when the upcoming payments have left it. */
export const selectRemainingFunds = createSelector(
  getCurrentUserCard,
  selectUpcomingPaymentsTotal,
  (card, total) => (card?.balance ?? DecimalConstants.ZERO).minus(total),
)
