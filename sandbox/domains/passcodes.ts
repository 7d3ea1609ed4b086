/*
 * Proves an e-mail address with a four-digit code. Sending leaves one passcode per member, and the
 * counts of wrong codes and resends move on to the next code, so a resend brings no fresh guesses.
 * Whether a member is blocked is worked out from the count each time.
 */
import type {World} from '../worlds/World'
import type {Input} from './input'
import {send} from './mail'
import type {Member} from './members'
import {refuse} from './Refusal'

/** The code that proves an e-mail address. */
export interface Passcode {
  memberId: string
  code: string
  expiresAt: number
  wrongCodes: number
  resends: number
  /** Taken once more: the first answer may have been lost. */
  isAccepted?: boolean
}

const LIFETIME = 5 * 60_000

const findPasscode = (world: World, {memberId}: Member) =>
  world.passcodes.find((passcode) => passcode.memberId === memberId)

export const isPasscodeBlocked = (world: World, member: Member) =>
  (findPasscode(world, member)?.wrongCodes ?? 0) >= world.limits.wrongPasscodes

/** A new code replaces the one before it; the counts stay. */
export const sendPasscode = (world: World, member: Member) => {
  // Read before the old passcode is dropped below; a first sending starts both counts at 0.
  const {wrongCodes = 0, resends = 0} = findPasscode(world, member) ?? {}
  // Padding keeps four digits: 42 becomes 0042.
  const code = String(Math.floor(Math.random() * 10_000)).padStart(4, '0')
  const expiresAt = world.now().getTime() + LIFETIME
  world.passcodes = world.passcodes.filter(({memberId}) => memberId !== member.memberId)
  world.passcodes.push({memberId: member.memberId, code, expiresAt, wrongCodes, resends})
  send(world, {
    to: member.email,
    subject: 'Your Zunto passcode',
    text: `${code} is your passcode. It is good for five minutes.`,
    code,
  })
}

export const resendPasscode = (world: World, member: Member) => {
  if (isPasscodeBlocked(world, member)) return refuse({message: 'OTP_UNKNOWN_ERROR'}, 403)
  const passcode = findPasscode(world, member)
  if (passcode && passcode.resends >= world.limits.passcodeResends) {
    return refuse({message: 'OTP_OVER_RESEND_LIMIT'}, 403)
  }
  // Must come before sendPasscode, which copies the count into the new entry.
  if (passcode) passcode.resends += 1
  return sendPasscode(world, member)
}

/** The application sends the code as a number, which has lost its leading zeros. */
export const acceptPasscode = (world: World, member: Member, input: Input) => {
  const passcode = findPasscode(world, member)
  if (!passcode || isPasscodeBlocked(world, member)) return refuse({message: 'OTP_UNKNOWN_ERROR'}, 403)
  if (Number(input.code) !== Number(passcode.code)) {
    passcode.wrongCodes += 1
    // Asked after counting: with a limit of 3, the third wrong code already gets the answer of a
    // blocked member.
    const message = isPasscodeBlocked(world, member) ? 'OTP_UNKNOWN_ERROR' : 'OTP_CODE_NOT_VALID'
    return refuse({message}, 403)
  }
  // Checked after the code itself, so a right code that is too old adds nothing to wrongCodes.
  if (passcode.expiresAt < world.now().getTime()) return refuse({message: 'OTP_CODE_EXPIRED'}, 403)
  // The first success just marks the passcode, the second removes it, and a third finds none and
  // is refused.
  if (passcode.isAccepted) world.passcodes = world.passcodes.filter((each) => each !== passcode)
  passcode.isAccepted = true
}
