import type {World} from '../worlds/World'
import {optionalText, text, type Input} from './input'
import {send} from './mail'
import {addMember, findByEmail, type Member} from './members'
import {sendPasscode} from './passcodes'
import {checkNewPassword} from './passwords'
import {notFound, refuse} from './Refusal'

export const isEmailKnown = (world: World, input: Input) =>
  findByEmail(world, text(input, 'emailAddress')) !== undefined

/** The older application doesn't ask for a passcode. */
const sendActivation = (world: World, member: Member) => {
  if (world.config.FEATURE_FLAGS.ONBOARDING_PHASE_1) return sendPasscode(world, member)
  send(world, {
    to: member.email,
    subject: 'Activate your Zunto account',
    text: 'Your account is nearly ready. The link below activates it.',
    link: `activate/${member.memberId}`,
  })
}

export const activateByLink = (world: World, id: string) => {
  const member = world.members.find(({memberId}) => memberId === id) ?? notFound('account')
  if (member.registrationStatus === 'pendingActivation') member.registrationStatus = 'activated'
}

export const signUpParent = (world: World, input: Input): Member => {
  const email = text(input, 'email').trim()
  if (!/^\S+@\S+\.\S+$/.test(email)) return refuse({message: 'This is not an e-mail address.'})
  if (findByEmail(world, email)) return refuse({message: 'This e-mail address has an account.'}, 409)
  if (input.acceptedTermsAndConditions !== true) return refuse({message: 'The terms have to be accepted.'})
  const password = checkNewPassword(text(input, 'password'))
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

export const resendActivation = (world: World, input: Input) => {
  const member = findByEmail(world, text(input, 'email'))
  if (member?.registrationStatus === 'pendingActivation') sendActivation(world, member)
}
