/*
 * Makes the loading and failure selectors for sign-in, profile and child invitation requests.
 * Request names go into requestState, and what comes back is renamed for export. The selectors are
 * made once, when the module loads.
 */
import {requestState} from '../requests/requestState'

/**
 * One pair stands for five requests, so it can't tell which of them is meant. Signing in and
 * creating the biometric key have selectors of their own below.
 */
export const {isLoading: selectCurrentUserIsLoading, hasFailed: selectCurrentUserHasErrors} = requestState(
  'CURRENT_USER/CHANGE_PASSWORD',
  'CURRENT_USER/RESET_PASSWORD',
  'CURRENT_USER/FORGOT_PASSWORD',
  'CURRENT_USER/LOGIN_USER',
  'CURRENT_USER/CREATE_BIOMETRIC_KEY',
)
export const {isLoading: selectCreateBiometricKeyIsLoading, hasFailed: selectCreateBiometricKeyHasErrors} =
  requestState('CURRENT_USER/CREATE_BIOMETRIC_KEY')
export const {isLoading: selectIsSigningIn, error: selectLoginErrorAction} =
  requestState('CURRENT_USER/LOGIN_USER')

/**
 * `errors` and `error` are two separate results, and their exported names differ only in the
 * ending `Action`.
 */
export const {
  isLoading: selectUpdateMemberProfileLoading,
  errors: selectUpdateMemberProfileError,
  error: selectUpdateMemberProfileErrorAction,
} = requestState('MEMBERS/UPDATE_PROFILE')

export const {
  isLoading: selectValidateInviteCodeLoading,
  error: selectValidateInviteCodeErrorAction,
  hasFailed: selectValidateInviteCodeHasErrored,
} = requestState('VALIDATE_CHILD_INVITE_CODE')
export const {isLoading: selectIsChildInviteLoading, error: selectChildInviteErrorAction} = requestState(
  'CHILDREN/POST_CHILD_INVITE',
)
export const {isLoading: selectEditChildInviteLoading, error: selectEditChildInviteErrorAction} =
  requestState('CHILDREN/EDIT_CHILD_INVITE')
export const {isLoading: selectAcceptChildInviteLoading, error: selectAcceptChildInviteErrorAction} =
  requestState('CHILDREN/ACCEPT_CHILD_INVITE')
export const {isLoading: selectCancelChildInviteLoading, error: selectCancelChildInviteErrorAction} =
  requestState('CHILDREN/CANCEL_CHILD_INVITE')
