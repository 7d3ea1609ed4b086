import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {bodyOf} from '../http/RequestFailure'
import {requireRecord} from '../http/shape'
import {getMembers} from '../members/actions'
import {changeInFamily} from '../members/changeInFamily'
import {memberSchema} from '../members/schema'
import type {Member, MembersMap} from '../members/types'
import {mapById} from '../normalise'
import {changeOnce, onceNotFound, type MayRepeat} from '../orders/changeOnce'
import {fateOf} from '../orders/fate'
import {asPayload, freshId, track, type Outcome} from '../requests/serverAction'
import type {AppDispatch, AppThunk, RootState} from '../types'
import type {
  AcceptChildInviteRequest,
  ChildInviteRequest,
  EditChildInviteRequest,
  InviteCodeValidation,
  InviteRefusal,
} from './types'
import {getInvitedChildEmail, validateInviteCode} from '../members/userService'

const toMembers = (answer: unknown) => mapById<Member>(answer, memberSchema)

/** An invitation that can't be changed any more has been accepted: the family shows it. */
const seeWhoJoined = (dispatch: AppDispatch) => (failure: unknown) => {
  if (fateOf(failure) === 'refused') void dispatch(getMembers())
}

/** What a parent has corrected makes another invitation of it. */
const isInvited = (member: Member, invited: Partial<ChildInviteRequest>) =>
  (['firstName', 'lastName', 'nickName', 'dateOfBirth', 'email'] as const).every(
    (field) => invited[field] === undefined || invited[field].trim() === (member[field] ?? ''),
  )

/** Invites a child; the outcome's value is the new child's id. */
export const postChildInvite =
  (body: ChildInviteRequest, mayRepeat: MayRepeat = onceNotFound): AppThunk<Promise<Outcome<string>>> =>
  async (dispatch, getState) => {
    const before = Object.keys(getState().members)
    const find = ({members}: RootState, known: string[]) =>
      Object.values(members).find((member) => !known.includes(member.memberId) && isInvited(member, body))
    const outcome = await track(
      dispatch,
      {type: 'CHILDREN/POST_CHILD_INVITE', requestId: freshId()},
      () => {
        const send = async () => {
          const {data} = await apiClient.post('/users/child', body)
          return toMembers(data)[requireRecord<Member>(data, 'memberId').memberId]
        }
        return dispatch(changeInFamily({name: `invite ${body.email}`, before, find, mayRepeat}, send))
      },
      (childMember) => ({payload: {childMember}}),
    )
    return outcome.ok ? {ok: true, value: outcome.value.memberId} : outcome
  }

/** An open invitation gives its address, an accepted one refuses to. */
const lookForAccount = async (memberId: string) => {
  try {
    await getInvitedChildEmail(memberId)
    return undefined
  } catch (failure) {
    const {type} = Object(bodyOf(failure)) as Partial<InviteRefusal>
    if (type === 'INVITE_ALREADY_ACCEPTED') return {value: undefined}
    throw failure
  }
}

export const acceptChildInvite =
  ({memberId, ...body}: AcceptChildInviteRequest & {memberId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/ACCEPT_CHILD_INVITE', requestId: freshId()},
      () => {
        const account = {name: `account ${memberId}`, look: () => lookForAccount(memberId)}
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
      {type: 'CHILDREN/EDIT_CHILD_INVITE', onFailure: seeWhoJoined(dispatch)},
      () => {
        const find = ({members: {[memberId]: member}}: RootState) =>
          member && isInvited(member, body) ? {[memberId]: member} : undefined
        const send = async () => {
          const {data} = await apiClient.patch(path`/users/${memberId}/edit-child-invite`, body)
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
      {type: 'CHILDREN/RESEND_CHILD_INVITE', memberId, onFailure: seeWhoJoined(dispatch)},
      async () => void (await apiClient.patch(path`/users/${memberId}/resend-child-invite`)),
      () => ({payload: {memberId}}),
    )

export const cancelEmailInvitation =
  ({memberId}: {memberId: string}): AppThunk<Promise<Outcome<void>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'CHILDREN/CANCEL_CHILD_INVITE', memberId, onFailure: seeWhoJoined(dispatch)},
      async () => {
        const find = ({members}: RootState) => (memberId in members ? undefined : 'gone')
        const send = () => apiClient.patch(path`/users/${memberId}/cancel-child-invite`)
        await dispatch(changeInFamily<unknown>({name: `cancel ${memberId}`, find}, send))
      },
      () => ({payload: {memberId}}),
    )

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
