/*
 * Works out the family's next pay day and, counting back from it, what each past week brought a
 * child. Results are first filed under the Saturday they belong to; the history then steps back
 * week by week and looks each Saturday up by the same date text. The current day enters as text
 * too, so it compares equal until the date changes and causes no new computation.
 */
import {createSelector} from 'reselect'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {
  getChildPayoutChildResultsIds,
  getMemberById,
  selectAllChildActiveTaskPayoutIds,
} from '../members/selectors'
import type {RootState} from '../types'
import {sumAmounts} from './amounts'
import {nextPayDayAfter, payDateOfResult, today} from './payDay'
import {normalizedTaskPayoutsState, selectAllowance} from './selectors'
import type {PayoutChildResult, TaskPayout} from './types'
import {selectActiveEarnScreenData, sumTaskPayouts, type EarnWeek} from './weekSelectors'

type Payouts = Record<string, TaskPayout>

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

/** A pay day has come and isn't settled yet. */
export const selectIsPayDayRunning = (state: RootState) =>
  !selectNextPayoutDate(state).isAfter(moment(today(), dateFormats.LONG_YEAR_MONTH_DAY))

/** The child's results by the pay day that they belong to. */
export const selectPayoutChildResultsByPayoutDate = createSelector(
  (state: RootState) => state.payoutChildResults,
  getChildPayoutChildResultsIds,
  (results, ids = []) => {
    const byDate: Record<string, PayoutChildResult> = {}
    for (const id of ids) {
      // Skips an id without a loaded result and a result whose creation date can't be read.
      const date = results[id] && payDateOfResult(results[id].createdAt)
      // Two results of the same week share a key, and the later id in the list wins.
      if (date) byDate[date] = results[id]
    }
    return byDate
  },
)

const weekOfResult = (result: PayoutChildResult, payouts: Payouts, allowance?: number | string): EarnWeek => {
  // A missing list counts as empty, and ids of payouts that aren't in the store are dropped, so
  // the sums cover the known ones only.
  const named = (ids: string[] = []) => ids.map((id) => payouts[id]).filter((payout) => payout !== undefined)
  const paid = named(result.completedTaskPayouts)
  const unpaid = named(result.incompletedTaskPayouts)
  return {
    allowancePayoutAmount: sumAmounts([allowance]),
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
    // If this date can't be read, isAfter is false and the loop below ends at once with an empty
    // history.
    const floor = moment.utc(member.createdAt)
    // Moments change in place, and nextPayDay is the remembered result of another selector;
    // without the clone the loop would shift it for every reader.
    const payDay = nextPayDay.clone().subtract(1, 'week')
    for (; payDay.isAfter(floor); payDay.subtract(1, 'week')) {
      // A week without a result still gets an entry, an empty one, so that the places in the list
      // keep matching the weeks.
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
