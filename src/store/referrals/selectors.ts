/*
 * Reads the referrals slice, and how its one server call stands from the shared list of requests.
 */
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'

export const selectReferralsData = (state: RootState) => state.referrals.data
export const getReferralsMemberId = (state: RootState) => state.referrals.memberId
export const {
  isLoading: referralsDataIsLoading,
  error: referralsDataError,
  loadingTypes: REFERRALS_TYPES,
} = requestState('REFERRALS/GET_REFERRALS')
