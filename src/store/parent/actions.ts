import {apiClient} from '../http/client'
import {bodyOf} from '../http/RequestFailure'
import {track, type Outcome} from '../requests/serverAction'
import {selectErroredSelectorByActionType} from '../requests/selectors'
import type {AppThunk, RootState} from '../types'
import type {CreateParentUserRequest} from './types'

export const selectCreateParentUserErrorAction = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'PARENT/CREATE_PARENT_USER_ERROR')

/** Makes a parent's account, which then waits for its e-mail address to be proved. */
export const createParentUser =
  (account: CreateParentUserRequest): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track<void>(
      dispatch,
      {type: 'PARENT/CREATE_PARENT_USER'},
      async () => {
        const {data} = await apiClient.post<{memberId?: string} | undefined>('/users/parent', account)
        dispatch({type: 'REFERRALS/APPLY_PROMO_CODE_TERMS_SUCCESS', payload: data?.memberId})
      },
      () => ({}),
    )

/** A refused code is the business of the field that it was typed into: the store hears only of a success. */
export const applyReferralPromoCode =
  (promoCode: string): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch) => {
    try {
      await apiClient.post('/users/referral', {promoCode})
    } catch (failure) {
      return {ok: false, error: bodyOf(failure), failure}
    }
    dispatch({type: 'PARENT/APPLY_REFERRAL_PROMOCODE_SUCCESS'})
    return {ok: true, value: undefined}
  }
