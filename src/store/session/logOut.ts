import {otherTabs} from '@/platform/otherTabs'
import {getBearer} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {pluckStorageData} from '../storage/selectors'
import type {AppThunk, RootState} from '../types'
import {logoutUser} from './actions'

/** What the button says: it ends all that this member has open in the browser, and nothing of anybody else. */
export const logOut = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  otherTabs.tell(getCurrentUserMemberId(getState()))
  return dispatch(logoutUser())
}

/** While a sign-in still runs, only what it has stored with the tokens tells whose it is. */
const getSessionMemberId = (state: RootState) =>
  getCurrentUserMemberId(state) || (getBearer() && pluckStorageData(state).userBiometricMemberId)

/** Ends this session with the same member's in another tab, and then tells. Returns the end of the subscription. */
export const followLogOuts =
  (onEnded: () => void): AppThunk<() => void> =>
  (dispatch, getState) =>
    otherTabs.subscribe((memberId) => {
      if (memberId && memberId === getSessionMemberId(getState())) void dispatch(logoutUser()).then(onEnded)
    })
