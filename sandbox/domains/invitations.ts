/*
 * Carries an invitation from a parent's request to the child's sign-up. inviteChild adds the child
 * as a member with the status "invited" and mails a code and a link; until the child accepts, the
 * parent can edit, resend or cancel. There is no separate invitation record: the member's
 * registrationStatus, inviteCode and inviteCancelledAt hold its state, and requireOpen is the one
 * place that interprets them.
 */
import {ageOn, isDay} from '../worlds/days'
import type {World} from '../worlds/World'
import {orderPhysicalCard} from './physicalCards'
import {optionalText, text, type Input} from './input'
import {send} from './mail'
import {
  addMember,
  childOf,
  familyOf,
  findByEmail,
  isParent,
  nameOf,
  parentOf,
  requireParent,
  type Member,
} from './members'
import {notify} from './notifications'
import {checkNewPassword} from './passwords'
import {refuse} from './Refusal'

/** Letters and digits that nobody confuses. */
const CODE_LETTERS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789'

/**
 * The keys are sent as the refusal's type, so renaming one changes what a client receives.
 */
const REFUSALS = {
  INVITE_ALREADY_ACCEPTED: 'This invitation has already been accepted.',
  INVITE_CANCELLED: 'This invitation has been cancelled.',
  MAX_CHILDREN_REACHED: 'You have reached the maximum number of children.',
  AGE_RANGE: 'Your child has to be of the right age to join Zunto.',
}

const refuseInvitation = (type: keyof typeof REFUSALS) => refuse({type, message: REFUSALS[type]})

const newCode = (world: World): string => {
  const letter = () => CODE_LETTERS[Math.floor(Math.random() * CODE_LETTERS.length)]
  const code = [letter(), letter(), letter(), letter()].join('')
  // Tries again when any member has the code, including accepted and cancelled ones, since neither
  // gives up its code. The 31 characters allow 923,521 codes.
  return world.members.some(({inviteCode}) => inviteCode === code) ? newCode(world) : code
}

const sendInvitation = (world: World, child: Member) =>
  send(world, {
    to: child.email,
    subject: `${nameOf(parentOf(world, child))} invites you to Zunto`,
    text: `Open the link, or enter the code ${child.inviteCode} in the application.`,
    code: child.inviteCode,
    link: `childacceptinvite/${child.memberId}`,
  })

const readChild = (world: World, input: Input) => {
  const dateOfBirth = text(input, 'dateOfBirth')
  if (!isDay(dateOfBirth)) return refuse({message: 'The date of birth is not a day.'})
  const {MIN_AGE, MAX_AGE} = world.config.AGE_RESTRICTION
  const age = ageOn(world.today(), dateOfBirth)
  // Both ends are included: with the default 6 to 18, a child of 18 passes and one of 19 is
  // refused.
  if (age < MIN_AGE || age > MAX_AGE) return refuseInvitation('AGE_RANGE')
  return {
    firstName: text(input, 'firstName'),
    lastName: text(input, 'lastName'),
    nickName: optionalText(input, 'nickName'),
    dateOfBirth,
  }
}

export const inviteChild = (world: World, caller: Member, input: Input): Member => {
  const parent = requireParent(caller)
  const child = readChild(world, input)
  const email = text(input, 'email').trim()
  // findByEmail skips cancelled invitations, so an address can be invited again after a
  // cancellation.
  const known = findByEmail(world, email)
  if (known) {
    const isAccepted = known.registrationStatus !== 'invited'
    return isAccepted
      ? refuseInvitation('INVITE_ALREADY_ACCEPTED')
      : refuse({type: 'INVITE_PENDING', message: 'This e-mail address has already been invited.'})
  }
  // Open invitations count as children, cancelled ones do not, because familyOf leaves them out.
  // With a limit of 10, the eleventh child is refused.
  const siblings = familyOf(world, parent).filter((member) => !isParent(member))
  if (siblings.length >= world.limits.children) return refuseInvitation('MAX_CHILDREN_REACHED')
  const invited = addMember(world, {
    ...child,
    email,
    familyId: parent.familyId,
    userType: 'Child',
    registrationStatus: 'invited',
    inviteCode: newCode(world),
  })
  sendInvitation(world, invited)
  // Has to follow addMember, which creates the id that the order needs.
  if (input.physicalCardRequested === true) orderPhysicalCard(world, parent, {childId: invited.memberId})
  return invited
}

const requireOpen = (member: Member | undefined): Member => {
  // Checked first, because a cancelled member keeps both its code and the status "invited" and
  // would otherwise pass as open.
  if (member?.inviteCancelledAt) return refuseInvitation('INVITE_CANCELLED')
  if (!member?.inviteCode) return refuse({message: 'There is no such invitation.'}, 404)
  return member.registrationStatus === 'invited' ? member : refuseInvitation('INVITE_ALREADY_ACCEPTED')
}

/**
 * childOf searches the family without cancelled members, so a parent gets "not found" for a
 * cancelled invitation. INVITE_CANCELLED is met through the child's id or code instead.
 */
const ownInvitation = (world: World, caller: Member, memberId: string) =>
  requireOpen(childOf(world, caller, memberId))

/** An absent field stays as it is. */
export const editInvitation = (world: World, caller: Member, memberId: string, input: Input): Member => {
  const child = ownInvitation(world, caller, memberId)
  // The stored values fill the gaps and the result is checked as a whole, including the age.
  // readChild returns just the names and the date, so an e-mail address or status in the input is
  // ignored, and a refusal comes before anything is assigned.
  return Object.assign(child, readChild(world, {...child, ...input}))
}

export const resendInvitation = (world: World, caller: Member, memberId: string) =>
  sendInvitation(world, ownInvitation(world, caller, memberId))

export const cancelInvitation = (world: World, caller: Member, memberId: string) => {
  // The member stays in the world with this mark, which lets its old link explain what happened.
  ownInvitation(world, caller, memberId).inviteCancelledAt = world.timestamp()
}

export const openInvitation = (world: World, memberId: string): Member =>
  requireOpen(world.members.find((member) => member.memberId === memberId))

/** Codes are written in capitals. */
export const invitationByCode = (world: World, code: string): Member =>
  requireOpen(world.members.find(({inviteCode}) => inviteCode === code))

export const acceptInvitation = (world: World, memberId: string, input: Input) => {
  const child = openInvitation(world, memberId)
  if (text(input, 'dateOfBirth') !== child.dateOfBirth) {
    return refuse({message: 'The date of birth differs from the invitation.'})
  }
  if (input.acceptedAppTermsAndConditions !== true || input.acceptedVqlTermsAndConditions !== true) {
    return refuse({message: 'Both terms have to be accepted.'})
  }
  const email = text(input, 'email').trim()
  const known = findByEmail(world, email)
  // The child itself may be the match, since it usually keeps the invited address.
  if (known && known !== child) return refuse({message: 'This e-mail address has an account.'}, 409)
  // The checks come before this first change, so a refused sign-up leaves the invitation open and
  // unaltered.
  child.password = checkNewPassword(text(input, 'password'))
  child.email = email
  // This closes the invitation: from here on requireOpen answers that it was accepted.
  child.registrationStatus = 'activated'
  notify(world, parentOf(world, child), 'SIGNUP', `${nameOf(child)} has signed up.`)
}
