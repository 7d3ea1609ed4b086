/*
 * Sends what parents and children do with invitations: invite, edit, resend, cancel, check a code
 * and accept. Changes by a parent go through changeInFamily, where find tells from a freshly
 * fetched family whether the change is there. Accepting uses changeOnce directly and asks about
 * the invitation itself instead of the family. Checking a code changes nothing, so it is merely
 * tracked.
 */
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {bodyOf} from '../http/RequestFailure'
import {requireRecord} from '../http/shape'
import {changeInFamily} from '../members/changeInFamily'
import {memberSchema} from '../members/schema'
import type {Member, MembersMap} from '../members/types'
import {mapById} from '../normalise'
import {changeOnce, nobodyToAsk, type Customer} from '../orders/changeOnce'
import {fateOf} from '../orders/fate'
import {asPayload, freshId, track, type Outcome} from '../requests/serverAction'
import type {AppThunk, RootState} from '../types'
import type {
  AcceptChildInviteRequest,
  ChildInviteRequest,
  EditChildInviteRequest,
  InviteCodeValidation,
  InviteRefusal,
} from './types'
import {getInvitedChildEmail, validateInviteCode} from '../members/userService'

/**
 * Gives a map by id even for a single member.
 */
const toMembers = (answer: unknown) => mapById<Member>(answer, memberSchema)

/** What a parent has corrected makes another invitation of it. */
const isInvited = (member: Member, invited: Partial<ChildInviteRequest>) =>
  (['firstName', 'lastName', 'nickName', 'dateOfBirth', 'email'] as const).every(
    (field) => invited[field] === undefined || invited[field].trim() === (member[field] ?? ''),
  )

/** Invites a child; the outcome's value is the new child's id. */
export const postChildInvite =
  (body: ChildInviteRequest, customer: Customer = nobodyToAsk): AppThunk<Promise<Outcome<string>>> =>
  async (dispatch) => {
    // These ids come back to find as known. They keep a child who was in the family already from
    // being taken for the new one, even when all the compared fields match.
    const read = ({members}: RootState) => Object.keys(members)
    const find = ({members}: RootState, known: string[]) =>
      Object.values(members).find((member) => !known.includes(member.memberId) && isInvited(member, body))
    const outcome = await track(
      dispatch,
      {type: 'CHILDREN/POST_CHILD_INVITE', requestId: freshId()},
      () => {
        const send = async () => {
          const {data} = await apiClient.post('/users/child', body)
          // The id is checked first, because it is then used to pick the normalised member out of
          // the map.
          return toMembers(data)[requireRecord<Member>(data, 'memberId').memberId]
        }
        return dispatch(changeInFamily({name: `invite ${body.email}`, read, find, customer}, send))
      },
      (childMember) => ({payload: {childMember}}),
    )
    return outcome.ok ? {ok: true, value: outcome.value.memberId} : outcome
  }

/** An open invitation gives its address, an accepted one refuses to. */
export const isInviteAccepted = async (memberId: string) => {
  try {
    await getInvitedChildEmail(memberId)
    return false
  } catch (failure) {
    // Object() turns a missing body into an empty object. A failure that carries none therefore
    // has no type and counts as not accepted, where reading the field directly would throw.
    return (Object(bodyOf(failure)) as Partial<InviteRefusal>).type === 'INVITE_ALREADY_ACCEPTED'
  }
}

/**
 * The memberId goes into the path and is kept out of the body.
 */
export const acceptChildInvite =
  ({memberId, ...body}: AcceptChildInviteRequest & {memberId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/ACCEPT_CHILD_INVITE', requestId: freshId()},
      () => {
        const account = {
          name: `account ${memberId}`,
          // An accepted invitation has no value to give, so it is reported as a wrapped undefined;
          // the bare one means that it is still open or that nothing certain is known.
          look: async () => ((await isInviteAccepted(memberId)) ? {value: undefined} : undefined),
          // Whoever is refused may have met an account with another password.
          mayLook: (failure: unknown) => fateOf(failure) === 'unknown',
        }
        const send = async () =>
          void (await apiClient.post(path`/users/${memberId}/accept-child-invite`, body))
        return dispatch(changeOnce<void>(account, send))
      },
      () => ({}),
    )

export const editChildInvite =
  ({
    memberId,
    ...body
  }: EditChildInviteRequest & {memberId: string}): AppThunk<Promise<Outcome<MembersMap>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/EDIT_CHILD_INVITE'},
      () => {
        // Only the fields that the edit names are compared. With firstName ' Ann ' and lastName
        // 'Lee', a member stored as 'Ann' and 'Lee' matches, whatever the nickName, as the sent
        // texts are trimmed first.
        const find = ({members: {[memberId]: member}}: RootState) =>
          member && isInvited(member, body) ? {[memberId]: member} : undefined
        const send = async () => {
          const {data} = await apiClient.patch(path`/users/${memberId}/edit-child-invite`, body)
          // Has the shape that find returns, a map with the one member, so the payload is the same
          // whichever of them supplies it.
          return toMembers(requireRecord<Member>(data, 'memberId'))
        }
        return dispatch(changeInFamily({name: `edit ${memberId}`, find}, send))
      },
      asPayload,
    )

export const resendEmailInvitation =
  ({memberId}: {memberId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/RESEND_CHILD_INVITE', memberId},
      () => {
        // No record tells of a mail, but the family shows who has joined.
        const find = () => undefined
        const send = async () => void (await apiClient.patch(path`/users/${memberId}/resend-child-invite`))
        return dispatch(changeInFamily<void>({name: `resend ${memberId}`, find}, send))
      },
      () => ({payload: {memberId}}),
    )

export const cancelEmailInvitation =
  ({memberId}: {memberId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/CANCEL_CHILD_INVITE', memberId},
      async () => {
        // The child's absence from the family proves the cancellation. The text only has to differ
        // from undefined, which would mean not found.
        const find = ({members}: RootState) => (memberId in members ? undefined : 'gone')
        const send = () => apiClient.patch(path`/users/${memberId}/cancel-child-invite`)
        // Awaited and not returned, so that neither the answer nor 'gone' ends up in an outcome
        // that promises no value.
        await dispatch(changeInFamily<unknown>({name: `cancel ${memberId}`, find}, send))
      },
      () => ({payload: {memberId}}),
    )

/**
 * The caller supplies the requestId and reads the result from the outcome; the payload stays
 * empty.
 */
export const validateChildInviteCode =
  ({
    inviteCode,
    requestId,
  }: {
    inviteCode: string
    requestId: string
  }): AppThunk<Promise<Outcome<InviteCodeValidation>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'VALIDATE_CHILD_INVITE_CODE', requestId},
      () => validateInviteCode(inviteCode),
      () => ({}),
    )
