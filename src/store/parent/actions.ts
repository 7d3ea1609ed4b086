import {createCard} from '../cards/actions'
import {apiClient} from '../http/client'
import {bodyOf} from '../http/RequestFailure'
import {getBearer} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {RegistrationStatus} from '../members/types'
import {getUserData} from '../members/userService'
import {changeOnce, nobodyToAsk} from '../orders/changeOnce'
import {track, type Outcome} from '../requests/serverAction'
import {selectErroredSelectorByActionType} from '../requests/selectors'
import {farewellsEnd, logoutUser} from '../session/actions'
import type {AppThunk, RootState} from '../types'
import type {CreateParentUserRequest, ParentOnboardingRequest} from './types'

export const selectCreateParentUserErrorAction = (state: RootState) =>
  selectErroredSelectorByActionType(state, 'PARENT/CREATE_PARENT_USER_ERROR')

/** Makes a parent's account, which then waits for its e-mail address to be proved. */
export const createParentUser =
  (account: CreateParentUserRequest): AppThunk<Promise<Outcome<void>>> =>
  async (dispatch) => {
    // Or the new account's passcode would be sent as that of whoever left an earlier sign-up half-way.
    if (getBearer()) await dispatch(logoutUser())
    return track(
      dispatch,
      {type: 'PARENT/CREATE_PARENT_USER'},
      async () => {
        // Later, its answer could take away the cookie by which the back end knows the new account.
        await farewellsEnd()
        const {data} = await apiClient.post<{memberId?: string} | undefined>('/users/parent', account)
        dispatch({type: 'REFERRALS/APPLY_PROMO_CODE_TERMS_SUCCESS', payload: data?.memberId})
      },
      () => ({}),
    )
  }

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

/**
 * Makes the parent a customer and gives them a card. A card that couldn't be made is made with the family's next load.
 * The member's own record tells whether it has happened when the answer is lost.
 */
const onboardParent =
  (endpoint: string) =>
  (declaration: ParentOnboardingRequest): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) => {
    const memberId = getCurrentUserMemberId(getState())
    const look = async () => {
      const {registrationStatus} = await getUserData(memberId)
      return registrationStatus === RegistrationStatus.onboarded ? {value: undefined} : undefined
    }
    return track(
      dispatch,
      {type: 'PARENT/ONBOARD_PARENT'},
      async () => {
        const send = async () => void (await apiClient.post(endpoint, declaration))
        await dispatch(changeOnce<void>({name: 'onboarding', look, customer: nobodyToAsk}, send))
        // The family, in which it could be looked for, would lead a customer away before the end of the sign-up.
        await dispatch(createCard({mayLook: false}))
      },
      () => ({}),
    )
  }

export const onboardParentVQL = onboardParent('/users/parent-onboarding/vql')
export const onboardParentIdv = onboardParent('/users/parent-onboarding/idv')
