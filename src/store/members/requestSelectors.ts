import {
  selectErroredSelectorByActionType,
  selectErroredSelectorByActionTypes,
  selectHasErroredSelectorByActionTypes,
  selectLoadingSelectorByActionTypes,
} from '../requests/selectors'
import type {RootState} from '../types'

const currentUserTypes = (phase: 'START' | 'ERROR') =>
  ['CHANGE_PASSWORD', 'RESET_PASSWORD', 'FORGOT_PASSWORD', 'LOGIN_USER', 'CREATE_BIOMETRIC_KEY'].map(
    (name) => `CURRENT_USER/${name}_${phase}`,
  )

export const CURRENT_USER_REQUESTS_LOADING_TYPES = currentUserTypes('START')
export const CURRENT_USER_REQUESTS_ERROR_TYPES = currentUserTypes('ERROR')

/** Whether a call runs, and its first failure. */
const call = (type: string) => {
  const start = [`${type}_START`]
  return {
    isLoading: (state: RootState) => selectLoadingSelectorByActionTypes(state, start),
    error: (state: RootState) => selectErroredSelectorByActionType(state, `${type}_ERROR`),
  }
}

export const selectCurrentUserIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, CURRENT_USER_REQUESTS_LOADING_TYPES)
export const selectCurrentUserHasErrors = (state: RootState) =>
  selectHasErroredSelectorByActionTypes(state, CURRENT_USER_REQUESTS_ERROR_TYPES)
export const selectCurrentUserErrors = (state: RootState) =>
  selectErroredSelectorByActionTypes(state, CURRENT_USER_REQUESTS_ERROR_TYPES)

const biometricKey = call('CURRENT_USER/CREATE_BIOMETRIC_KEY')
export const selectCreateBiometricKeyIsLoading = biometricKey.isLoading
export const selectCreateBiometricKeyHasErrors = (state: RootState) => biometricKey.error(state) !== undefined
const login = call('CURRENT_USER/LOGIN_USER')
export const selectIsSigningIn = login.isLoading
export const selectLoginErrorAction = login.error

const profile = call('MEMBERS/UPDATE_PROFILE')
const profileErrors = ['MEMBERS/UPDATE_PROFILE_ERROR']
export const selectUpdateMemberProfileLoading = profile.isLoading
export const selectUpdateMemberProfileError = (state: RootState) =>
  selectErroredSelectorByActionTypes(state, profileErrors)
export const selectGetMembersLoading = call('MEMBERS/GET_MEMBERS').isLoading

const inviteCode = call('VALIDATE_CHILD_INVITE_CODE')
export const selectValidateInviteCodeLoading = inviteCode.isLoading
export const selectValidateInviteCodeErrorAction = inviteCode.error
export const selectValidateInviteCodeHasErrored = (state: RootState) => inviteCode.error(state) !== undefined

const invite = call('CHILDREN/POST_CHILD_INVITE')
export const selectIsChildInviteLoading = invite.isLoading
export const selectChildInviteErrorAction = invite.error

const editInvite = call('CHILDREN/EDIT_CHILD_INVITE')
export const selectEditChildInviteLoading = editInvite.isLoading
export const selectEditChildInviteErrorAction = editInvite.error

const acceptInvite = call('CHILDREN/ACCEPT_CHILD_INVITE')
export const selectAcceptChildInviteLoading = acceptInvite.isLoading
export const selectAcceptChildInviteErrorAction = acceptInvite.error

const cancelInvite = call('CHILDREN/CANCEL_CHILD_INVITE')
export const selectCancelChildInviteLoading = cancelInvite.isLoading
export const selectCancelChildInviteErrorAction = cancelInvite.error
