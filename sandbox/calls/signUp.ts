/*
 * Serves the way from a stranger to an active account: signing up as a parent, activating by
 * passcode or link, promo codes, and accepting a child's invitation. Signing up stores a random
 * ticket in world.newcomers and sends it as a cookie; the passcode and referral routes turn that
 * cookie back into a member through newcomer. Sign-up therefore has to come before those routes,
 * unless the caller is already signed in. The invitation and link routes need no cookie, as they
 * find what they need by the id or code in the path.
 */
import {randomUUID} from 'node:crypto'
import {acceptInvitation, invitationByCode, openInvitation} from '../domains/invitations'
import type {Member} from '../domains/members'
import {resendPasscode} from '../domains/passcodes'
import {refuse} from '../domains/Refusal'
import {
  activateByLink,
  activateByPasscode,
  isEmailKnown,
  resendActivation,
  signUpParent,
} from '../domains/signUp'
import {applyPromoCode, pricings} from '../domains/subscriptions'
import {activatedPage} from '../pages/activated'
import {Answer, page, type Call, type OpenCalls} from './calls'

/**
 * Written when a parent signs up and read in newcomer. Both places use this constant, because a
 * differing name would leave the new member unrecognised.
 */
const COOKIE = 'sandbox-signup'

/** Right after signing up nobody is signed in; a cookie says whose account it is. */
const newcomer = ({world, caller, cookies}: Call): Member => {
  // A missing cookie or an unknown ticket yields undefined here instead of an error, so the
  // decision is left to the last line, after the caller has been considered.
  const memberId = world.newcomers.get(cookies[COOKIE] ?? '')
  // A signed-in caller comes first, and the cookie counts only without one. An old sign-up cookie
  // in the same browser thus can't redirect the call to another account. The ticket leads to an id
  // and not to a member, so the member is looked up afresh on each call.
  const member = caller ?? world.members.find((each) => each.memberId === memberId)
  // Reached with undefined when there is neither a caller nor a ticket that leads to a present
  // member. The routes that use newcomer then end in a 403 before their domain function is called.
  return member ?? refuse({message: 'OTP_UNKNOWN_ERROR'}, 403)
}

/**
 * Handlers that need the new member take the whole call, because newcomer reads the world, the
 * caller and the cookies from it. Their arguments are evaluated first, so a refusal there leaves
 * the passcode or promo code untouched.
 */
export const signUpCalls: OpenCalls = {
  'GET /pricings/active': ({world}) => pricings(world),
  'POST /users/email-exists': ({world, body}) => ({exists: isEmailKnown(world, body)}),
  'POST /users/parent': ({world, body}) => {
    // The account has to exist before a ticket can point to it. If signUpParent throws, no ticket
    // is stored and no cookie is sent.
    const {memberId} = signUpParent(world, body)
    const ticket = randomUUID()
    // Kept in the world beside the members, so that a ticket and the account it names belong to
    // the same sandbox state. Without this entry the cookie sent below would lead nowhere.
    world.newcomers.set(ticket, memberId)
    // Path=/ matters: by default a cookie set at /users/parent would return only to paths below
    // /users, and /otp/activate wouldn't see it. HttpOnly keeps page scripts from reading the
    // ticket. With no expiry given, it is a session cookie.
    return new Answer(201, {memberId}, {'set-cookie': `${COOKIE}=${ticket}; Path=/; HttpOnly; SameSite=Lax`})
  },
  'POST /otp/activate': (call) => activateByPasscode(call.world, newcomer(call), call.body),
  'POST /otp/regenerate': (call) => resendPasscode(call.world, newcomer(call)),
  'POST /users/referral': (call) => applyPromoCode(call.world, newcomer(call), call.body),
  'POST /users/resend-activation-code': ({world, body}) => {
    // The result is dropped, and the answer is a 201 without a body. Only an error thrown in
    // resendActivation leads to a different answer.
    resendActivation(world, body)
    return new Answer(201)
  },
  'GET /activate/:id': ({world, params}) => {
    // Activation runs before the page is chosen, so the page that reports success isn't returned
    // if activateByLink throws.
    activateByLink(world, params.id)
    return page(activatedPage)
  },

  'GET /users/:id/child-invite-email': ({world, params}) => ({email: openInvitation(world, params.id).email}),
  'GET /users/:code/validate-child-invite-code': ({world, params}) => {
    // The three fields are picked by hand, so whatever else an invitation holds stays out of the
    // answer, even when fields are added to it later.
    const {memberId, email, dateOfBirth} = invitationByCode(world, params.code)
    return {memberId, email, dateOfBirth}
  },
  'POST /users/:id/accept-child-invite': ({world, params, body}) => acceptInvitation(world, params.id, body),
}
