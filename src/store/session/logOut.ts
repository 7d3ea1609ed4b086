import {otherTabs} from '@/platform/otherTabs'
import {getCurrentUserMemberId} from '../members/selectors'
import type {AppThunk} from '../types'
import {logoutUser} from './actions'
import {getSessionMemberId} from './getSessionMemberId'

/** What the button says: it ends all that this member has open in the browser, and nothing of anybody else. */
export const logOut = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  otherTabs.tell(getCurrentUserMemberId(getState()))
  return dispatch(logoutUser())
}

/** Ends this session with the same member's in another tab, and then tells. Returns the end of the subscription. */
export const followLogOuts =
  (onEnded: () => void): AppThunk<() => void> =>
  (dispatch, getState) =>
    otherTabs.subscribe((memberId) => {
      if (memberId && memberId === getSessionMemberId(getState())) void dispatch(logoutUser()).then(onEnded)
    })
