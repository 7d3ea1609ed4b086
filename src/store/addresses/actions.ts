import {apiClient} from '../http/client'
import {currentUserState} from '../members/selectors'
import {setMemberAddresses} from '../members/setters'
import {freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {Address} from './types'

/** Stores a new address of the signed-in member. */
export const updateAddress =
  (address: Partial<Address>, requestId = freshId()): AppThunk<Promise<Outcome<Address>>> =>
  (dispatch, getState) => {
    const {memberId = '', addresses = []} = currentUserState(getState()) ?? {}
    return track(
      dispatch,
      {type: 'ADDRESSES/UPDATE_ADDRESS', requestId, errorOf: wholeFailure},
      async () => {
        const {data} = await apiClient.post<Address & {user?: unknown}>('users/address', address)
        const {user: _user, ...stored} = data
        dispatch(setMemberAddresses({memberId, addresses: [...addresses, stored.addressId]}))
        return stored
      },
      (stored) => ({payload: {address: stored}}),
    )
  }
