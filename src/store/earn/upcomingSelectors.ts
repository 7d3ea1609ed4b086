import {createSelector} from 'reselect'
import {DecimalConstants} from '@/core/DecimalConstants'
import {getCurrentUserCard} from '../cards/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {sumAmounts} from './amounts'

export const selectUpcomingPayments = (state: RootState) => state.upcomingPayments
export const {
  isLoading: selectUpcomingPaymentsIsLoading,
  loadingTypes: UPCOMING_PAYMENTS_REQUESTS_LOADING_TYPES,
  errorTypes: UPCOMING_PAYMENTS_REQUESTS_ERROR_TYPES,
} = requestState('UPCOMING_PAYMENTS/GET_UPCOMING_PAYMENTS')
export const selectUpcomingPaymentsTotal = createSelector(selectUpcomingPayments, (payments) =>
  sumAmounts(payments.map(({amount}) => amount)),
)
/** What the wallet will hold when the upcoming payments have left it. */
export const selectRemainingFunds = createSelector(
  getCurrentUserCard,
  selectUpcomingPaymentsTotal,
  (card, total) => (card?.balance ?? DecimalConstants.ZERO).minus(total),
)
