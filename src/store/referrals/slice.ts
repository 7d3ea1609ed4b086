/*
 * Keeps the referral status and a member id, each filled by its own action and untouched by the
 * other's. A new status replaces the old one whole, without merging.
 */
import {handleActions} from '../handleActions'

export interface ReferralStatus {
  referralCode?: string
  totalNumberReferred?: number
  accepterReferralStatus?: string
}

interface ReferralsState {
  /** The new parent's, once an account has been made. */
  memberId?: string
  data: ReferralStatus
}

export const referrals = handleActions<ReferralsState>(
  {memberId: '', data: {}},
  {
    'REFERRALS/GET_REFERRALS_SUCCESS': (state, {payload}) => ({...state, data: {...payload.data}}),
    'REFERRALS/APPLY_PROMO_CODE_TERMS_SUCCESS': (state, {payload}) => ({...state, memberId: payload}),
  },
)
