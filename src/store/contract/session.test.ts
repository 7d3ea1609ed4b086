/*
 * Lays out the session calls as a table for checkCalls: signing in by password or biometrics,
 * recovering and changing a password, saving a biometric key and reading the configuration. Each
 * entry names the action to run, its request and a check of what it left behind. The two biometric
 * sign-ins rest on one key pair: enrol puts its public half into the world before the run, and
 * biometricPayload signs with the private half.
 */
import {generateKeyPairSync, sign} from 'node:crypto'
import {getAppConfig} from '../appConfig/actions'
import {
  changePassword,
  forgotPassword,
  keepSessionLoginUserBiometric,
  loginUser,
  loginUserBiometric,
  resetPassword,
  saveBiometricKey,
} from '../session/actions'
import {checkCalls} from './checkCalls'
import type {Family} from './family'

const passwords = {oldPassword: 'Zunto2026!', newPassword: 'Maple-Canoe-17!'}
const recovery = {recoveryToken: 'from-the-mail', newPassword: passwords.newPassword}

/**
 * The device id and the two null tokens are compared exactly, while the model and the versions may
 * be any string.
 */
const deviceInfo = {
  deviceId: 'test-device',
  fcmToken: null,
  apnsToken: null,
  deviceModel: expect.any(String),
  deviceVersion: expect.any(String),
  appVersion: expect.any(String),
}

/**
 * Made once for the whole file, because the key that enrol registers and the key that signs must
 * belong together.
 */
const keys = generateKeyPairSync('ec', {namedCurve: 'P-256'})
const enrol = ({world, id}: Family) => {
  const publicKey = keys.publicKey.export({format: 'der', type: 'spki'}).toString('base64')
  world.biometricKeys.push({memberId: id('Claire'), deviceId: 'test-device', publicKey})
}
/**
 * Signs Claire's member id, which is known only once her family exists; hence a function of the
 * family and not a constant.
 */
const biometricPayload = ({id}: Family) => ({
  success: true,
  signature: sign('sha256', Buffer.from(id('Claire')), keys.privateKey).toString('base64'),
})
/**
 * ECDSA takes a fresh random number for each signature, so the same id never signs to a
 * predictable text and only its type can be compared.
 */
const signedBiometrics = {success: true, signature: expect.any(String)}
const isSignedIn = ({state, id}: Family) => expect(state().currentUser.memberId).toBe(id('Claire'))

checkCalls({
  loginUser: {
    run: () => loginUser({username: 'claire@zunto.example', password: 'Zunto2026!'}),
    request: 'POST /users/login',
    sends: () => ({username: 'claire@zunto.example', password: 'Zunto2026!', ...deviceInfo}),
    stored: isSignedIn,
  },
  loginUserBiometric: {
    prepare: enrol,
    run: (family) => loginUserBiometric(biometricPayload(family)),
    request: 'POST /users/biometric-login',
    sends: ({id}) => ({
      biometricPayload: signedBiometrics,
      refreshToken: expect.any(String),
      memberId: id('Claire'),
      ...deviceInfo,
    }),
    stored: isSignedIn,
  },
  keepSessionLoginUserBiometric: {
    prepare: enrol,
    run: (family) => keepSessionLoginUserBiometric(biometricPayload(family)),
    request: 'POST /users/session',
    sends: () => ({biometricPayload: signedBiometrics, refreshToken: expect.any(String), ...deviceInfo}),
    stored: isSignedIn,
  },
  resetPassword: {
    // The expiry is the largest safe integer, so the token can't run out whatever the clock says.
    // The void drops the number that push returns.
    prepare: ({world, id}) =>
      void world.recoveries.push({
        memberId: id('Claire'),
        token: recovery.recoveryToken,
        expiresAt: Number.MAX_SAFE_INTEGER,
      }),
    run: () => resetPassword(recovery),
    request: 'POST /users/forgot-password/recovery',
    sends: () => recovery,
    stored: ({member}) => expect(member('Claire').password).toBe(recovery.newPassword),
    error: 'record',
  },
  getAppConfig: {
    // The message is set before the run, so finding it in the store shows that the configuration
    // came from this world.
    prepare: ({world}) => Object.assign(world.config, {SERVICE_OUTAGE: {message: 'Back soon.'}}),
    run: () => getAppConfig(),
    request: 'GET /config',
    stored: ({state}) => expect(state().appConfig.data.SERVICE_OUTAGE?.message).toBe('Back soon.'),
    error: 'failure',
  },
  forgotPassword: {
    run: () => forgotPassword({email: 'claire@zunto.example'}),
    request: 'POST /users/forgot-password/email',
    sends: () => ({email: 'claire@zunto.example'}),
    // With an empty outbox this compares undefined with the address and fails as an expectation,
    // not as a TypeError.
    stored: ({world}) => expect(world.outbox.at(-1)?.to).toBe('claire@zunto.example'),
    error: 'record',
  },
  changePassword: {
    run: () => changePassword(passwords),
    request: 'POST /users/change-password',
    sends: () => passwords,
    stored: ({member}) => expect(member('Claire').password).toBe(passwords.newPassword),
    error: 'record',
  },
  saveBiometricKey: {
    run: () => saveBiometricKey('a-key'),
    request: 'POST /users/biometric-key',
    sends: () => ({biometricKey: 'a-key', deviceId: 'test-device'}),
    stored: ({world, id}) => expect(world.biometricKeys.at(-1)?.memberId).toBe(id('Claire')),
    error: 'failure',
  },
})
