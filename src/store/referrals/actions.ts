/*
 * Asks for the member's referral status and tracks the call. The record travels as payload.data,
 * which is where the referrals slice reads it.
 */
import {apiClient} from '../http/client'
import {requireRecord} from '../http/shape'
import {track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {ReferralStatus} from './slice'

export const getReferrals = (): AppThunk<Promise<Outcome<ReferralStatus>>> => (dispatch) =>
  track(
    dispatch,
    {type: 'REFERRALS/GET_REFERRALS', errorOf: wholeFailure},
    async () => requireRecord<ReferralStatus>((await apiClient.get('/users/referral/status')).data),
    (data) => ({payload: {data}}),
  )
