import {setAddresses} from '../addresses/setters'
import {batch} from '../batch'
import {setCards} from '../cards/setters'
import {apiClient} from '../http/client'
import {requireList} from '../http/shape'
import {RequestFailure} from '../http/RequestFailure'
import {setPhysicalCards} from '../physicalCards/setters'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk, RootState} from '../types'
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

/** Fetches the family anew and looks for something in it. Fails when it doesn't come. */
export const findInFamily =
  <Value>(find: (state: RootState) => Value | undefined): AppThunk<Promise<{value: Value} | undefined>> =>
  async (dispatch, getState) => {
    const family = await dispatch(getMembers())
    if (!family.ok) throw family.failure
    const value = find(getState())
    return value === undefined ? undefined : {value}
  }
