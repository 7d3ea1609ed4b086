import {randomUUID} from 'node:crypto'
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {describeMember, type Member} from './members'
import {refuse} from './Refusal'

export interface Session {
  memberId: string
  accessToken: string
  refreshToken: string
  expiresAt: number
}

export interface BiometricKey {
  memberId: string
  deviceId: string
  /** Base64 of the SPKI form. */
  publicKey: string
}

const MAX_WRONG_PASSWORDS = 5
const TOKEN_LIFETIME = 30 * 60_000

/** The application reads the status from the body. */
const refuseSignIn = (message: string) => refuse({statusCode: 403, message}, 403)

const openSession = (world: World, {memberId}: Member): Session => {
  const session = {
    memberId,
    accessToken: randomUUID(),
    refreshToken: randomUUID(),
    expiresAt: world.now().getTime() + TOKEN_LIFETIME,
  }
  world.sessions.push(session)
  return session
}

const welcome = (world: World, member: Member) => {
  const {accessToken, refreshToken} = openSession(world, member)
  const isFirstHomeScreenLogin = !member.hasSeenHome
  member.lastLogin = world.timestamp()
  member.hasSeenHome = true
  return {
    user: describeMember(world, member),
    accessToken,
    refreshToken,
    sessionId: world.newId('session'),
    intercomHash: `hash-of-${member.memberId}`,
    isFirstHomeScreenLogin,
  }
}

export const signIn = (world: World, input: Input) => {
  const email = text(input, 'username').trim().toLowerCase()
  const password = text(input, 'password')
  const member = world.members.find((each) => each.email.toLowerCase() === email && each.password !== '')
  if (!member) return refuseSignIn('INVALID_CREDENTIALS')
  if (member.failedSignIns >= MAX_WRONG_PASSWORDS) return refuseSignIn('LOCKED_UNKNOWN')
  if (member.password !== password) {
    member.failedSignIns += 1
    return refuseSignIn(member.failedSignIns < MAX_WRONG_PASSWORDS ? 'INVALID_CREDENTIALS' : 'LOCKED_UNKNOWN')
  }
  member.failedSignIns = 0
  return welcome(world, member)
}

export const signedInMember = (world: World, accessToken: string | undefined): Member | undefined => {
  const now = world.now().getTime()
  const session = world.sessions.find((each) => each.accessToken === accessToken && each.expiresAt > now)
  return session && world.members.find(({memberId}) => memberId === session.memberId)
}
