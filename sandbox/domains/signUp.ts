/*
 * Creates a parent's account and takes it from pendingActivation to activated. Signing up sends a
 * passcode or a link, depending on a feature flag, and the matching function then changes the
 * status. Both change a pending account only, so repeating them is harmless.
 */
import type {World} from '../worlds/World'
import {optionalText, text, type Input} from './input'
import {send} from './mail'
import {addMember, findByEmail, isParent, type Member} from './members'
import {acceptPasscode, sendPasscode} from './passcodes'
import {checkNewPassword} from './passwords'
import {notFound, refuse} from './Refusal'

export const isEmailKnown = (world: World, input: Input) =>
  findByEmail(world, text(input, 'emailAddress')) !== undefined

const sendLink = (world: World, member: Member) =>
  send(world, {
    to: member.email,
    subject: 'Activate your Zunto account',
    text: 'Your account is nearly ready. The link below activates it.',
    link: `activate/${member.memberId}`,
  })

/** The older application doesn't ask for a passcode. */
const sendActivation = (world: World, member: Member) =>
  world.config.FEATURE_FLAGS.ONBOARDING_PHASE_1 ? sendPasscode(world, member) : sendLink(world, member)

export const activateByLink = (world: World, id: string) => {
  const member = world.members.find(({memberId}) => memberId === id) ?? notFound('account')
  if (member.registrationStatus === 'pendingActivation') member.registrationStatus = 'activated'
}

/** The newer sign-up ends with a word of the mail that asks to confirm the activation. */
export const activateByPasscode = (world: World, member: Member, input: Input) => {
  acceptPasscode(world, member, input)
  // A code that is accepted again stops here, which keeps the confirming link from being mailed
  // twice.
  if (member.registrationStatus !== 'pendingActivation') return
  member.registrationStatus = 'activated'
  sendLink(world, member)
}

export const signUpParent = (world: World, input: Input): Member => {
  const email = text(input, 'email').trim()
  if (!/^\S+@\S+\.\S+$/.test(email)) return refuse({message: 'This is not an e-mail address.'})
  if (findByEmail(world, email)) return refuse({message: 'This e-mail address has an account.'}, 409)
  if (input.acceptedTermsAndConditions !== true) return refuse({message: 'The terms have to be accepted.'})
  const password = checkNewPassword(text(input, 'password'))
  // The checks are done and the fields read before addMember runs, so a refusal in them leaves no
  // half-made account.
  const parent = addMember(world, {
    userType: 'Parent',
    registrationStatus: 'pendingActivation',
    firstName: text(input, 'firstName'),
    lastName: text(input, 'lastName'),
    nickName: optionalText(input, 'nickName'),
    email,
    password,
  })
  sendActivation(world, parent)
  return parent
}

/**
 * A pending member gets the passcode or link again, and an activated parent gets the confirming
 * link. For anybody else, or an unknown address, nothing is sent and no error given.
 */
export const resendActivation = (world: World, input: Input) => {
  const member = findByEmail(world, text(input, 'email'))
  if (member?.registrationStatus === 'pendingActivation') sendActivation(world, member)
  else if (member?.registrationStatus === 'activated' && isParent(member)) sendLink(world, member)
}
