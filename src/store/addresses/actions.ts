/*
 * Creates the thunk that posts an address and resolves to an outcome. `track` runs the work under
 * the call's name, and `changeInFamily` receives `send`, which does the posting, and `find`, which
 * looks for the same address in the store. The stored address ends up as the payload of the
 * success.
 */
import {apiClient} from '../http/client'
import {requireRecord} from '../http/shape'
import {changeInFamily} from '../members/changeInFamily'
import {currentUserState} from '../members/selectors'
import {setMemberAddresses} from '../members/setters'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk, RootState} from '../types'
import {selectCurrentUsersMailingAddress} from './selectors'
import type {Address} from './types'

const FIELDS = ['primaryAddress', 'secondaryAddress', 'city', 'provinceState', 'postalCode'] as const

/** Stores a new address of the signed-in member. */
export const updateAddress =
  (address: Partial<Address>, requestId = freshId()): AppThunk<Promise<Outcome<Address>>> =>
  (dispatch, getState) => {
    const {memberId = '', addresses = []} = currentUserState(getState()) ?? {}
    return track(
      dispatch,
      {type: 'ADDRESSES/UPDATE_ADDRESS', requestId, errorOf: wholeFailure},
      () => {
        // Yields the current mailing address only if it agrees with the new one in each of
        // `FIELDS`. A missing field equals an empty one, so an absent `secondaryAddress` makes no
        // difference.
        const find = (state: RootState) => {
          const current = selectCurrentUsersMailingAddress(state)
          const isStored = FIELDS.every((field) => (current?.[field] || '') === (address[field] || ''))
          return isStored ? state.addresses[current?.addressId ?? ''] : undefined
        }
        // `user` is split off to keep it out of the store. The new id must join the member's list,
        // because the mailing address is looked up through that list alone.
        const send = async () => {
          const {data} = await apiClient.post('users/address', address)
          const {user: _user, ...stored} = requireRecord<Address & {user?: unknown}>(data, 'addressId')
          dispatch(setMemberAddresses({memberId, addresses: [...addresses, stored.addressId]}))
          return stored
        }
        return dispatch(changeInFamily({name: 'address', find}, send))
      },
      (stored) => ({payload: {address: stored}}),
    )
  }
