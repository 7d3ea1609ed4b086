/*
 * Signs members in with a password or a device key and keeps their sessions in the world. Both
 * ways end in welcome, which opens a session with a new pair of tokens. The access token then
 * identifies the member until it expires, and the refresh token is exchanged for a new pair. A
 * signed-out session stays in the list, because the biometric sign-in still finds its member
 * through it.
 */
import {createPublicKey, randomUUID, verify} from 'node:crypto'
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {findByEmail, isSetUp, type Member} from './members'
import {isPasswordRight} from './passwords'
import {isPasscodeBlocked} from './passcodes'
import {showMember} from './records'
import {refuse} from './Refusal'

export interface Session {
  memberId: string
  accessToken: string
  refreshToken: string
  /**
   * In epoch milliseconds. It limits the access token only; the refresh token has no end of its
   * own.
   */
  expiresAt: number
  isSignedOut?: boolean
}

export interface BiometricKey {
  memberId: string
  deviceId: string
  /** As the device's key store gave it, in base64. */
  publicKey: string
}

const TOKEN_LIFETIME = 30 * 60_000

/** The application reads the status from the body. A 401 would make it renew a token. */
const refuseSignIn = (message: string) => refuse({statusCode: 403, message}, 403)

const openSession = (world: World, memberId: string): Session => {
  const expiresAt = world.now().getTime() + TOKEN_LIFETIME
  const session = {memberId, accessToken: randomUUID(), refreshToken: randomUUID(), expiresAt}
  world.sessions.push(session)
  return session
}

const welcome = (world: World, member: Member) => {
  const {accessToken, refreshToken} = openSession(world, member.memberId)
  // Has to be read before the next line sets hasSeenHome, or it would never be true. Signing in
  // before the set-up is finished doesn't use up the first time.
  const isFirstHomeScreenLogin = isSetUp(member) && !member.hasSeenHome
  member.hasSeenHome ||= isSetUp(member)
  member.lastLogin = world.timestamp()
  return {
    user: showMember(world, member),
    accessToken,
    refreshToken,
    sessionId: world.newId('session'),
    intercomHash: `hash-of-${member.memberId}`,
    isFirstHomeScreenLogin,
  }
}

export const signIn = (world: World, input: Input) => {
  const member = findByEmail(world, text(input, 'username'))
  const password = text(input, 'password')
  // An unknown address and an account without a password get the same answer as a wrong password.
  if (!member?.password) return refuseSignIn('INVALID_CREDENTIALS')
  // Comes before the password check, so once the limit is reached even the right password is
  // refused.
  if (member.wrongPasswords >= world.limits.wrongPasswords) return refuseSignIn('LOCKED_UNKNOWN')
  if (!isPasswordRight(member, password)) {
    // The count is compared again in case the check has just raised it: the attempt that reaches
    // the limit is already told of the lock.
    const isLockedNow = member.wrongPasswords >= world.limits.wrongPasswords
    return refuseSignIn(isLockedNow ? 'LOCKED_UNKNOWN' : 'INVALID_CREDENTIALS')
  }
  if (isPasscodeBlocked(world, member)) return refuseSignIn('OTP_UNKNOWN_ERROR')
  return welcome(world, member)
}

const sessionOf = (world: World, refreshToken: unknown) =>
  world.sessions.find((session) => session.refreshToken === refreshToken)

/** Each renewal gives a new pair and ends the old one. */
export const renew = (world: World, refreshToken: string) => {
  const old = sessionOf(world, refreshToken)
  // expiresAt isn't asked here, since renewing is meant for access tokens that have run out. Only
  // a signed-out or unknown session is refused.
  if (!old || old.isSignedOut) return refuse({message: 'REFRESH_TOKEN_REFUSED'}, 403)
  world.sessions = world.sessions.filter((session) => session !== old)
  const {accessToken, refreshToken: next} = openSession(world, old.memberId)
  return {accessToken, refreshToken: next}
}

/** The refresh token lives on, but only for a finger or a face to sign in with. */
export const signOut = (world: World, input: Input) => {
  const session = sessionOf(world, input.refreshToken)
  // An expiresAt of 0 ends the access token at once. An unknown token is passed over without an
  // error.
  if (session) Object.assign(session, {expiresAt: 0, isSignedOut: true})
}

export const saveBiometricKey = (world: World, {memberId}: Member, input: Input) => {
  const deviceId = text(input, 'deviceId')
  const publicKey = text(input, 'biometricKey')
  // A member has one key per device, and a new one replaces it. Other members' keys for the same
  // device stay.
  world.biometricKeys = world.biometricKeys.filter(
    (key) => key.memberId !== memberId || key.deviceId !== deviceId,
  )
  world.biometricKeys.push({memberId, deviceId, publicKey})
}

/** iPhones give the PKCS#1 form, all others SPKI. */
const isSignedBy = ({publicKey, memberId}: BiometricKey, signature: string) =>
  (['spki', 'pkcs1'] as const).some((type) => {
    // createPublicKey throws when the bytes aren't in the form being tried. That must not end the
    // search, as the other form may still fit.
    try {
      const key = createPublicKey({key: Buffer.from(publicKey, 'base64'), format: 'der', type})
      return verify('sha256', Buffer.from(memberId), key, Buffer.from(signature, 'base64'))
    } catch {
      return false
    }
  })

/** The refresh token says who it is, the device's key proves it. */
export const signInWithBiometrics = (world: World, input: Input) => {
  const session = sessionOf(world, input.refreshToken)
  const payload = (input.biometricPayload ?? {}) as Input
  const key = world.biometricKeys.find(
    ({memberId, deviceId}) => memberId === session?.memberId && deviceId === input.deviceId,
  )
  const member = world.members.find(({memberId}) => memberId === session?.memberId)
  // The input may leave out the memberId, but one that is given has to match the session's member.
  const isSomebodyElse = input.memberId !== undefined && input.memberId !== member?.memberId
  if (!member || !key || isSomebodyElse || !isSignedBy(key, String(payload.signature))) {
    return refuseSignIn('INVALID_CREDENTIALS')
  }
  return welcome(world, member)
}

export const signedInMember = (world: World, accessToken: string | undefined): Member | undefined => {
  const now = world.now().getTime()
  const session = world.sessions.find((each) => each.accessToken === accessToken && each.expiresAt > now)
  return session && world.members.find(({memberId}) => memberId === session.memberId)
}

/**
 * Ends the access tokens but not the sessions, so members who haven't signed out can still renew.
 */
export const expireTokens = (world: World) => {
  for (const session of world.sessions) session.expiresAt = 0
}
