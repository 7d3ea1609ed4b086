import {setAddresses} from '../addresses/setters'
import {batch} from '../batch'
import {setCards} from '../cards/setters'
import {apiClient} from '../http/client'
import {requireList, requireRecord} from '../http/shape'
import {RequestFailure} from '../http/RequestFailure'
import {changeOnce} from '../orders/changeOnce'
import {setPhysicalCards} from '../physicalCards/setters'
import {generateProfileImgKey, updateProfile, type ProfileChange} from '../profile/updateProfile'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk, RootState} from '../types'
import {normaliseFamily} from './schema'
import {getCurrentUserMemberId, getMemberById} from './selectors'
import type {Member} from './types'

/** Loads the whole family with its cards and addresses; readers see all of it at once. */
export const getMembers =
  (requestId = freshId()): AppThunk<Promise<Outcome<void>>> =>
  (dispatch, getState) => {
    const type = 'MEMBERS/GET_MEMBERS'
    return track(
      dispatch,
      {type, requestId, errorOf: wholeFailure},
      async () => {
        const family = requireList<Member>((await apiClient.get('/users')).data)
        const self = getCurrentUserMemberId(getState())
        // Stored, such a family would end the session.
        if (!family.some(({memberId}) => !self || memberId === self))
          throw new RequestFailure('The family lacks the signed-in member')
        const {members, cards, addresses, physicalCards} = normaliseFamily(family)
        batch(() => {
          dispatch(setAddresses(addresses))
          dispatch(setCards(cards))
          dispatch(setPhysicalCards(physicalCards))
          dispatch({type: `${type}_SUCCESS`, requestId, payload: members})
        })
      },
      () => false,
    )
  }

/** Fetches the family anew and looks for something in it. Fails when it doesn't come. */
export const findInFamily =
  <Value>(find: (state: RootState) => Value | undefined): AppThunk<Promise<{value: Value} | undefined>> =>
  async (dispatch, getState) => {
    const family = await dispatch(getMembers())
    if (!family.ok) throw family.failure
    const value = find(getState())
    return value === undefined ? undefined : {value}
  }

const isChanged = (member: Member, {nickName, profileImagePath}: ProfileChange) => {
  const picture = profileImagePath ? generateProfileImgKey(profileImagePath) : undefined
  return (
    (nickName === undefined || nickName === member.nickName) &&
    (profileImagePath === undefined || picture === member.profileImgKey)
  )
}

export const updateMemberProfile =
  (change: ProfileChange, requestId = freshId()): AppThunk<Promise<Outcome<Member>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'MEMBERS/UPDATE_PROFILE', requestId, modal: ErrorModalTypeEnum.GENERIC_ERROR_MODAL},
      () => {
        const find = (state: RootState) => {
          const member = getMemberById(state, getCurrentUserMemberId(state))
          return member && isChanged(member, change) ? member : undefined
        }
        const look = () => dispatch(findInFamily(find))
        const send = async () => requireRecord<Member>(await updateProfile(change), 'memberId')
        // A picture goes elsewhere first, and mostly fails there.
        const pauses = change.profileImagePath ? [0] : undefined
        return dispatch(changeOnce({name: 'profile', look, pauses}, send))
      },
    )
