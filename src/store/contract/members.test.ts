/*
 * Checks the calls for members, invitations, the address, the subscription, pricings and
 * referrals, with one entry per thunk in a table handed to checkCalls. An entry gives the thunk to
 * run, the request expected of it, where there is one the body, and a look at what the store or
 * the world then holds. Many of these are functions of the Family, since ids, invite codes and
 * dates are known only once its world exists.
 */
import {updateAddress} from '../addresses/actions'
import {selectCurrentUsersMailingAddress} from '../addresses/selectors'
import {
  acceptChildInvite,
  cancelEmailInvitation,
  editChildInvite,
  postChildInvite,
  resendEmailInvitation,
  validateChildInviteCode,
} from '../invitations/actions'
import {getMembers} from '../members/actions'
import {updateMemberProfile} from '../profile/updateProfile'
import {getReferrals} from '../referrals/actions'
import {ErrorModalTypeEnum} from '../requests/types'
import {getActivePricings, getSubscription} from '../subscription/actions'
import {checkCalls} from './checkCalls'
import type {Family} from './family'

/**
 * One object is passed in, expected as the body and sought in the store, so a field that gets lost
 * on the way shows.
 */
const address = {
  primaryAddress: '12 Maple Street',
  city: 'Guelph',
  provinceState: 'ON',
  postalCode: 'N1H 2T8',
  mailing: true,
}
const zoe = {
  firstName: 'Zoe',
  lastName: 'Tremblay',
  nickName: '',
  dateOfBirth: '2014-02-03',
  email: 'zoe@zunto.example',
  physicalCardRequested: true,
}
/**
 * Zoe without the two fields that the edit doesn't send. The underscored names serve only to keep
 * them out of the rest.
 */
const {email: _email, physicalCardRequested: _requested, ...names} = zoe

/**
 * Serves both as arguments of the run and as the expected body. The member's id is added for the
 * run alone, because it belongs in the path. The date of birth comes from Leo's own record.
 */
const acceptance = ({member}: Family) => ({
  email: 'leo@zunto.example',
  password: 'Maple-Canoe-17!',
  dateOfBirth: member('Leo').dateOfBirth,
  acceptedAppTermsAndConditions: true as const,
  acceptedVqlTermsAndConditions: true as const,
})

/**
 * Called with 'PATCH' and 'edit-child-invite', it gives a function that puts Leo's id between
 * '/users/' and the errand once there is a family.
 */
const invitationPath =
  (method: string, errand: string) =>
  ({id}: Family) =>
    `${method} /users/${id('Leo')}/${errand}`

checkCalls({
  getMembers: {
    run: () => getMembers(),
    request: 'GET /users',
    // A member holds ids, not records: Noah's card and physical card, and Claire's addresses, the
    // first of which then leads to the city.
    stored: ({state, id, card, physicalCard}) => {
      expect(state().members[id('Noah')]).toMatchObject({
        card: card('Noah'),
        physicalCards: [physicalCard('Noah').physicalCardId],
      })
      const [home = ''] = state().members[id('Claire')].addresses ?? []
      expect(state().addresses[home].city).toBeTruthy()
    },
    error: 'failure',
  },
  updateMemberProfile: {
    run: () => updateMemberProfile({nickName: 'Mama'}),
    request: 'PATCH /users/profile',
    sends: () => ({nickName: 'Mama'}),
    stored: ({state, id}) => expect(state().members[id('Claire')].nickName).toBe('Mama'),
    modal: ErrorModalTypeEnum.GENERIC_ERROR_MODAL,
  },
  updateAddress: {
    run: () => updateAddress(address),
    request: 'POST /users/address',
    sends: () => address,
    stored: ({state}) => {
      expect(selectCurrentUsersMailingAddress(state())).toMatchObject(address)
      // toMatchObject passes over extra fields, so the absence of user needs its own check.
      expect(selectCurrentUsersMailingAddress(state())).not.toHaveProperty('user')
    },
    error: 'failure',
  },
  postChildInvite: {
    run: () => postChildInvite(zoe),
    request: 'POST /users/child',
    sends: () => zoe,
    stored: ({state, id, physicalCard}) =>
      expect(state().members[id('Zoe')]).toMatchObject({
        registrationStatus: 'invited',
        physicalCards: [physicalCard('Zoe').physicalCardId],
      }),
  },
  acceptChildInvite: {
    run: (family) => acceptChildInvite({memberId: family.id('Leo'), ...acceptance(family)}),
    request: invitationPath('POST', 'accept-child-invite'),
    sends: acceptance,
    stored: ({member}) => expect(member('Leo').registrationStatus).toBe('activated'),
  },
  editChildInvite: {
    run: ({world}) => {
      // Found by status and not by name, as the edit replaces the first name; the check below
      // looks for the same member as Zoe.
      const leo = world.members.find(({registrationStatus}) => registrationStatus === 'invited')
      return editChildInvite({memberId: leo?.memberId ?? '', ...names})
    },
    request: invitationPath('PATCH', 'edit-child-invite'),
    sends: () => names,
    stored: ({state, id}) => expect(state().members[id('Zoe')].dateOfBirth).toBe(names.dateOfBirth),
  },
  resendEmailInvitation: {
    run: ({id}) => resendEmailInvitation({memberId: id('Leo')}),
    request: invitationPath('PATCH', 'resend-child-invite'),
    // Looks at the newest mail in the world's outbox, not at the store.
    stored: ({world, member}) => expect(world.outbox.at(-1)?.to).toBe(member('Leo').email),
  },
  cancelEmailInvitation: {
    run: ({id}) => cancelEmailInvitation({memberId: id('Leo')}),
    request: invitationPath('PATCH', 'cancel-child-invite'),
    stored: ({state, id}) => expect(state().members).not.toHaveProperty(id('Leo')),
  },
  validateChildInviteCode: {
    run: ({member}) =>
      validateChildInviteCode({inviteCode: member('Leo').inviteCode ?? '', requestId: 'code'}),
    // The invite code takes the place that a member's id has in the other paths.
    request: ({member}) => `GET /users/${member('Leo').inviteCode}/validate-child-invite-code`,
    stored: ({state}) => expect(state().requests.loading).toEqual([]),
  },
  getSubscription: {
    run: () => getSubscription(),
    request: 'GET /billings',
    stored: ({state}) => expect(state().subscription[0].pricing?.pricingType).toBeTruthy(),
    error: 'failure',
  },
  getActivePricings: {
    run: () => getActivePricings(),
    request: 'GET /pricings/active',
    stored: ({state, world}) => expect(state().pricings).toHaveLength(world.pricings.length),
    error: 'failure',
  },
  getReferrals: {
    run: () => getReferrals(),
    request: 'GET /users/referral/status',
    stored: ({state}) => expect(state().referrals.data.referralCode).toBeTruthy(),
    error: 'failure',
  },
})
