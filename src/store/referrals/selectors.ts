import {selectErroredSelectorByActionType, selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'

export const REFERRALS_TYPES = ['REFERRALS/GET_REFERRALS_START']

export const selectReferralsData = (state: RootState) => state.referrals.data
export const getReferralsMemberId = (state: RootState) => state.referrals.memberId
export const referralsDataIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, REFERRALS_TYPES)
export const referralsDataError = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'REFERRALS/GET_REFERRALS_ERROR')
