import {createSelector} from 'reselect'
import {DecimalConstants} from '@/core/DecimalConstants'
import {moment} from '@/core/format/dates'
import {getCurrentUserCard} from '../cards/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {sumAmounts} from './amounts'
import {nextPayDayAfter, today} from './payDay'

export const selectUpcomingPayments = (state: RootState) => state.upcomingPayments
export const {
  isLoading: selectUpcomingPaymentsIsLoading,
  loadingTypes: UPCOMING_PAYMENTS_REQUESTS_LOADING_TYPES,
  errorTypes: UPCOMING_PAYMENTS_REQUESTS_ERROR_TYPES,
} = requestState('UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS')
/** What leaves the wallet up to the next pay day. Payments are due on a day in Greenwich; one without a date counts. */
export const selectUpcomingPaymentsTotal = createSelector(selectUpcomingPayments, today, (payments, day) => {
  const end = nextPayDayAfter(day).utc(true).endOf('day')
  const due = payments.filter(({postedDate}) => !moment.utc(postedDate).isAfter(end))
  return sumAmounts(due.map(({amount}) => amount))
})
/** What the wallet will hold after the next pay day. */
export const selectRemainingFunds = createSelector(
  getCurrentUserCard,
  selectUpcomingPaymentsTotal,
  (card, total) => (card?.balance ?? DecimalConstants.ZERO).minus(total),
)
