import {createSelector} from 'reselect'
import {DecimalConstants} from '@/core/DecimalConstants'
import {getCurrentUserCard} from '../cards/selectors'
import {selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {sumAmounts} from './amounts'
import {UPCOMING_PAYMENTS_REQUESTS_LOADING_TYPES} from './requestTypes'

export const selectUpcomingPayments = (state: RootState) => state.upcomingPayments
export const selectUpcomingPaymentsIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, UPCOMING_PAYMENTS_REQUESTS_LOADING_TYPES)
export const selectUpcomingPaymentsTotal = createSelector(selectUpcomingPayments, (payments) =>
  sumAmounts(payments.map(({amount}) => amount)),
)
/** What the wallet will hold when the upcoming payments have left it. */
export const selectRemainingFunds = createSelector(
  getCurrentUserCard,
  selectUpcomingPaymentsTotal,
  (card, total) => (card?.balance ?? DecimalConstants.ZERO).minus(total),
)
