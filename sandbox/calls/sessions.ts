/*
 * Connects the routes for signing in and out, renewing a session and handling passwords to their
 * domain functions. The routes are split by what they need: the open ones work without a caller
 * and rely on the body or the query, while the signed-in ones get a caller and pass it on. Moving
 * a route from one table to the other therefore changes what its handler may count on.
 */
import {readConfig} from '../domains/config'
import {changePassword, forgetPassword, recoverPassword, requirePassword} from '../domains/passwords'
import {text} from '../domains/input'
import {renew, saveBiometricKey, signIn, signInWithBiometrics, signOut} from '../domains/sessions'
import type {OpenCalls, SignedInCalls} from './calls'

/**
 * These handlers don't use a caller, since somebody who signs in or has forgotten a password has
 * no session to show. The biometric-login and session paths run the same function, so they can't
 * drift apart. Renewing takes its refresh token from the query instead of the body, as it is a
 * GET; without that parameter, renew receives undefined.
 */
export const openSessionCalls: OpenCalls = {
  'GET /config': ({world}) => readConfig(world),
  'POST /users/login': ({world, body}) => signIn(world, body),
  'POST /users/biometric-login': ({world, body}) => signInWithBiometrics(world, body),
  'POST /users/session': ({world, body}) => signInWithBiometrics(world, body),
  'GET /users/token': ({world, query}) => renew(world, query.refreshToken),
  // Signing out twice is no fault.
  'POST /users/logout': ({world, body}) => signOut(world, body),
  'POST /users/forgot-password/email': ({world, body}) => forgetPassword(world, body),
  'POST /users/forgot-password/recovery': ({world, body}) => recoverPassword(world, body),
}

/**
 * Changing a password and saving a biometric key act on the caller's own account: the member comes
 * from the session, not from an id in the path.
 */
export const sessionCalls: SignedInCalls = {
  'POST /users/biometric-key': ({world, caller, body}) => saveBiometricKey(world, caller, body),
  'POST /users/change-password': ({world, caller, body}) => changePassword(world, caller, body),
  'POST /users/validate-password': ({world, caller, body, headers}) => {
    // The result is ignored, so a wrong password can stop the call only if requirePassword throws.
    // It has to stay before the return, or the token would be answered without the check.
    requirePassword(world, caller, text(body, 'password'))
    // No new token is made: the caller gets back the one it came with. The header "Bearer abc"
    // gives "abc". The header has to be present, because replace is called on it directly.
    return {accessToken: headers.authorization.replace('Bearer ', '')}
  },
}
