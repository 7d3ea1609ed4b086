/*
 * Keeps the session of the signed-in member. A login adds all it brings except userType, clearing
 * resets only memberId and isFamilyKnown, and a logout starts over but remembers that it happened.
 */
import {handleActions} from '../handleActions'
import type {CurrentUser} from './types'

const signedOut: CurrentUser = {
  memberId: '',
  hasUserLoggedOut: false,
  isFirstHomeScreenLogin: false,
  isFamilyKnown: false,
}

/** Who is signed in. */
export const currentUser = handleActions<CurrentUser>(signedOut, {
  'CURRENT_USER/LOGIN_USER_SUCCESS': (state, {payload: {userType: _userType, ...session}}) => ({
    ...state,
    ...session,
  }),
  'MEMBERS/GET_MEMBERS_SUCCESS': (state) => (state.isFamilyKnown ? state : {...state, isFamilyKnown: true}),
  'CURRENT_USER/CLEAR_CURRENT_USER_STATE': (state) => ({...state, memberId: '', isFamilyKnown: false}),
  'ROOT/LOGOUT': () => ({...signedOut, hasUserLoggedOut: true}),
})
