/*
 * Maps the routes for the family, invitations, notifications and billing to their domains. Members
 * leave through showMember, whether they were looked up, changed or just invited. Resending or
 * cancelling an invitation instead sends on whatever the domain returns.
 */
import {addAddress} from '../domains/addresses'
import {cancelInvitation, editInvitation, inviteChild, resendInvitation} from '../domains/invitations'
import {changeProfile, familyOf, relativeOf} from '../domains/members'
import {countUnread, markAllRead, notificationPage} from '../domains/notifications'
import {announcePicture} from '../domains/pictures'
import {showMember} from '../domains/records'
import {billings, referralStatus} from '../domains/subscriptions'
import {Answer, type SignedInCalls} from './calls'

/**
 * A picture takes two calls: the first announces the file and gets an address made of this
 * sandbox's origin and a ticket, and the second puts the bytes there, without a token. Adding an
 * address answers with its fields and the member; the member is read after the address is added,
 * as the spread is evaluated first. A missing notification page counts as 0, and "2" becomes the
 * number 2.
 */
export const memberCalls: SignedInCalls = {
  'GET /users': ({world, caller}) => familyOf(world, caller).map((member) => showMember(world, member)),
  'GET /users/:id': ({world, caller, params}) => showMember(world, relativeOf(world, caller, params.id)),
  'PATCH /users/profile': ({world, caller, body}) => showMember(world, changeProfile(world, caller, body)),
  'GET /users/presignedurl/:file': ({world, params, origin}) => ({
    url: `${origin}/pictures/uploads/${announcePicture(world, params.file)}`,
  }),
  'POST /users/address': ({world, caller, body}) => ({
    ...addAddress(world, caller, body),
    user: showMember(world, caller),
  }),

  'POST /users/child': ({world, caller, body}) => showMember(world, inviteChild(world, caller, body)),
  'PATCH /users/:id/edit-child-invite': ({world, caller, params, body}) =>
    showMember(world, editInvitation(world, caller, params.id, body)),
  'PATCH /users/:id/resend-child-invite': ({world, caller, params}) =>
    resendInvitation(world, caller, params.id),
  'PATCH /users/:id/cancel-child-invite': ({world, caller, params}) =>
    cancelInvitation(world, caller, params.id),

  'GET /notifications': ({world, caller, query}) => notificationPage(world, caller, Number(query.page ?? 0)),
  'GET /notifications/unread': ({world, caller}) => countUnread(world, caller),
  'POST /notifications/mark-as-read': ({world, caller}) => markAllRead(world, caller),

  'GET /billings': ({world, caller}) => billings(world, caller),
  'GET /users/referral/status': ({world, caller}) => referralStatus(world, caller),
  'POST /users/waitlist/user': () => new Answer(200, {}),
}
