import {setAddresses} from '../addresses/setters'
import type {Address} from '../addresses/types'
import {batch} from '../batch'
import {setCards} from '../cards/setters'
import type {Card} from '../cards/types'
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {RequestFailure} from '../http/RequestFailure'
import {normalise} from '../normalise'
import {setPhysicalCards} from '../physicalCards/setters'
import type {PhysicalCard} from '../physicalCards/types'
import {updateProfile, type ProfileChange} from '../profile/updateProfile'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import {ErrorModalTypeEnum} from '../requests/types'
import type {AppThunk} from '../types'
import {memberSchema} from './schema'
import {getCurrentUserMemberId} from './selectors'
import type {Member, MembersMap} from './types'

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
        const {
          members = {},
          cards = {},
          addresses = {},
          physicalCards = {},
        } = normalise(family, memberSchema).entities
        batch(() => {
          dispatch(setAddresses(addresses as unknown as Record<string, Address>))
          dispatch(setCards(cards as unknown as Record<string, Card>))
          dispatch(setPhysicalCards(physicalCards as unknown as Record<string, PhysicalCard>))
          dispatch({type: `${type}_SUCCESS`, requestId, payload: members as unknown as MembersMap})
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
