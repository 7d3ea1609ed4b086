import {captureException} from '@/core/tracking/breadcrumbs'
import {appVersion} from '@/platform/appVersion'
import {device} from '@/platform/device'
import {supportChat} from '@/platform/supportChat'
import {apiClient} from '../http/client'
import {sendFarewell} from '../http/renewal'
import {statusOf} from '../http/RequestFailure'
import {
  getRefreshToken,
  readRefreshToken,
  removeRefreshToken,
  removeToken,
  watchSignOut,
} from '../http/tokens'
import {selectIsSigningIn} from '../members/requestSelectors'
import {changeOnce} from '../orders/changeOnce'
import {fateOf} from '../orders/fate'
import {readStorage} from '../persistence'
import {asPayload, failureRecord, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {pluckStorageData} from '../storage/selectors'
import type {AppThunk} from '../types'
import {inTime} from './inTime'
import {loginFlow} from './loginFlow'
import {getAPNSToken, getToken} from './pushTokens'
import type {DeviceInfo, BiometricPayload, LoginResponse} from './types'
import {isPassword} from './validateUserPassword'

const getDeviceInfo = async (): Promise<DeviceInfo> => {
  const [deviceId, fcmToken, apnsToken] = await Promise.all([device.getId(), getToken(), getAPNSToken()])
  return {
    deviceId,
    fcmToken,
    apnsToken,
    deviceModel: device.model,
    deviceVersion: device.osVersion,
    appVersion,
  }
}

/** Sign-ins wait for these. Told later, the back end would forget the push token of whoever has come since. */
let farewells: Promise<unknown> = Promise.resolve()
/** Until the back end has heard of every sign-out, or can't. */
export const farewellsEnd = () => farewells

type SignIn = AppThunk<Promise<Outcome<void>>>

const signIn =
  (endpoint: string, readCredentials: AppThunk<Promise<object> | object>): SignIn =>
  async (dispatch, getState) => {
    // Beside another one it could mix one member's token with the other's family.
    if (selectIsSigningIn(getState())) {
      const failure = new Error('Somebody is signing in already')
      return {ok: false, error: failure, failure}
    }
    return track(
      dispatch,
      {type: 'CURRENT_USER/LOGIN_USER', onFailure: captureException},
      async () => {
        const checkSession = watchSignOut()
        await farewellsEnd()
        const credentials = await dispatch(readCredentials)
        const deviceInfo = await getDeviceInfo()
        checkSession()
        const {data} = await apiClient.post<LoginResponse>(endpoint, {...credentials, ...deviceInfo})
        await dispatch(loginFlow(data, deviceInfo.deviceId))
      },
      // The sequence has already told the store who is signed in.
      () => false,
    )
  }

export const loginUser = ({username, password}: {username: string; password: string}) =>
  signIn('/users/login', () => ({username, password}))

export const loginUserBiometric = (biometricPayload: BiometricPayload) =>
  signIn('/users/biometric-login', async (_, getState) => {
    const memberId = pluckStorageData(getState()).userBiometricMemberId
    return {biometricPayload, refreshToken: await readRefreshToken(), memberId}
  })

/** Carries on after the session has expired. */
export const keepSessionLoginUserBiometric = (biometricPayload: BiometricPayload) =>
  signIn('/users/session', async () => ({biometricPayload, refreshToken: await readRefreshToken()}))

const passwordCall =
  <Body extends object>(
    type: 'CURRENT_USER/FORGOT_PASSWORD' | 'CURRENT_USER/RESET_PASSWORD',
    endpoint: string,
  ) =>
  (body: Body): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type, errorOf: failureRecord},
      async () => void (await apiClient.post(endpoint, body)),
      () => ({}),
    )

export const forgotPassword = passwordCall<{email: string}>(
  'CURRENT_USER/FORGOT_PASSWORD',
  '/users/forgot-password/email',
)
export const resetPassword = passwordCall<{recoveryToken: string; newPassword: string}>(
  'CURRENT_USER/RESET_PASSWORD',
  '/users/forgot-password/recovery',
)

/**
 * When the answer is lost, the new password itself tells whether it holds; so does it when the old one is refused. It is
 * tried once: each try may count as a wrong one, and four lock the account.
 */
export const changePassword =
  (passwords: {oldPassword: string; newPassword: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) => {
    const {newPassword} = passwords
    const look = async () => ((await isPassword(newPassword)) ? {value: undefined} : undefined)
    const mayLook = (failure: unknown) => fateOf(failure) === 'unknown' || statusOf(failure) === 403
    const send = async () => void (await apiClient.post('/users/change-password', passwords))
    return track(
      dispatch,
      {type: 'CURRENT_USER/CHANGE_PASSWORD', errorOf: failureRecord},
      () => dispatch(changeOnce<void>({name: 'password', look, mayLook, pauses: [8]}, send)),
      () => ({}),
    )
  }

export const saveBiometricKey =
  (biometricKey: string): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CURRENT_USER/CREATE_BIOMETRIC_KEY', errorOf: wholeFailure},
      async () => {
        const deviceId = await device.getId()
        return (await apiClient.post('/users/biometric-key', {biometricKey, deviceId})).data
      },
      asPayload,
    )

export const logoutApp = () => ({type: 'ROOT/LOGOUT'}) as const
export const clearCurrentUserState = () => ({type: 'CURRENT_USER/CLEAR_CURRENT_USER_STATE'}) as const

/** It would serve only a thief, unless a touch signs in with it, which any tab may have set up. */
const forgetRefreshToken = async (own: string) => {
  const flags = await readStorage()
  if (!flags?.userBiometricOption) await removeRefreshToken(own)
}

/** Without a connection a phone may wait for minutes. */
const LONGEST_FAREWELL = 5000

/**
 * Always ends signed out here, and at once: no credential and no sum of the member stays behind while the back end is
 * being told, or can't be.
 */
export const logoutUser =
  (notifyServer = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const note = (error: unknown) => void dispatch({type: 'CURRENT_USER/LOGOUT_USER_ERROR', error})
    if (notifyServer) {
      const told = sendFarewell(async () => ({fcmToken: await getToken()}))
      const inGoodTime = inTime(told, LONGEST_FAREWELL, 'The back end did not hear of the sign-out in time')
      farewells = Promise.all([farewells, inGoodTime.catch(note)])
    }
    const refreshToken = getRefreshToken()
    const forgotten = Promise.all([
      removeToken(),
      refreshToken && forgetRefreshToken(refreshToken),
      supportChat.clear(),
    ])
    dispatch(logoutApp())
    await forgotten.catch(note)
  }
