/*
 * Checks, changes and recovers passwords. The wrongPasswords count on the member ties these
 * together: once it reaches the limit, requirePassword no longer compares and refuses the right
 * password too, until the count is reset, as recoverPassword does. Recovery works by a token that
 * is mailed as part of a link.
 */
import {randomUUID} from 'node:crypto'
import type {World} from '../worlds/World'
import {text, type Input} from './input'
import {send} from './mail'
import {findByEmail, type Member} from './members'
import {refuse} from './Refusal'

export interface Recovery {
  memberId: string
  token: string
  expiresAt: number
}

const RECOVERY_LIFETIME = 60 * 60_000

/** Counts the wrong ones in a row; a right one starts afresh. */
export const isPasswordRight = (member: Member, password: string) => {
  const isRight = member.password === password
  member.wrongPasswords = isRight ? 0 : member.wrongPasswords + 1
  return isRight
}

export const requirePassword = (world: World, member: Member, password: string) => {
  const isLocked = member.wrongPasswords >= world.limits.wrongPasswords
  if (!isLocked && isPasswordRight(member, password)) return
  // The first wrong password gives stage 0, the fourth and later ones stage 3.
  refuse({statusCode: 403, error: {stage: Math.min(member.wrongPasswords - 1, 3)}}, 403)
}

export const checkNewPassword = (password: string) => {
  // Callers store what comes back, so this relies on refuse not returning. Eight characters are
  // enough.
  if (password.length < 8) refuse({message: 'The password is too short.'})
  return password
}

export const changePassword = (world: World, member: Member, input: Input) => {
  requirePassword(world, member, text(input, 'oldPassword'))
  member.password = checkNewPassword(text(input, 'newPassword'))
}

/** Tells nobody which addresses are known. */
export const forgetPassword = (world: World, input: Input) => {
  const member = findByEmail(world, text(input, 'email'))
  // A member without a password ends here as quietly as an unknown address: no token, no mail.
  if (!member?.password) return
  const token = randomUUID()
  world.recoveries.push({
    memberId: member.memberId,
    token,
    expiresAt: world.now().getTime() + RECOVERY_LIFETIME,
  })
  send(world, {
    to: member.email,
    subject: 'Reset your Zunto password',
    text: 'Choose a new password with this link. It works once, within the next hour.',
    link: `signin/resetpassword/${token}`,
  })
}

export const recoverPassword = (world: World, input: Input) => {
  const token = text(input, 'recoveryToken')
  const recovery = world.recoveries.find((each) => each.token === token)
  const member = world.members.find(({memberId}) => memberId === recovery?.memberId)
  if (!member || !recovery || recovery.expiresAt < world.now().getTime()) {
    return refuse({message: 'This link has been used or is too old.'}, 403)
  }
  // Checked before the recovery is removed, so a password that is too short doesn't use up the
  // link.
  member.password = checkNewPassword(text(input, 'newPassword'))
  member.wrongPasswords = 0
  world.recoveries = world.recoveries.filter((each) => each !== recovery)
}
