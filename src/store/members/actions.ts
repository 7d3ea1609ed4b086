import {setAddresses} from '../addresses/setters'
import {batch} from '../batch'
import {setCards} from '../cards/setters'
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {RequestFailure} from '../http/RequestFailure'
import {setPhysicalCards} from '../physicalCards/setters'
import {updateProfile, type ProfileChange} from '../profile/updateProfile'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk} from '../types'
import {normaliseFamily} from './schema'
import {getCurrentUserMemberId} from './selectors'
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

export const updateMemberProfile =
  (change: ProfileChange, requestId = freshId()): AppThunk<Promise<Outcome<Member>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'MEMBERS/UPDATE_PROFILE', requestId, modal: ErrorModalTypeEnum.GENERIC_ERROR_MODAL},
      () => updateProfile(change),
    )
