/*
 * Keeps the addresses by id. A map is merged in as it comes, while either call's success brings a
 * single address, which `store` wraps in a map of one.
 */
import {handleActions, merged} from '../handleActions'
import type {Address, AddressesMap} from './types'

const store = (state: AddressesMap, {payload: {address}}: {payload: {address: Address}}) =>
  merged(state, {[address.addressId]: address})

export const addresses = handleActions<AddressesMap>(
  {},
  {
    'ADDRESSES/SET_ADDRESSES': (state, {payload}) => merged(state, payload),
    'ADDRESSES/UPDATE_ADDRESS_SUCCESS': store,
    'ADDRESSES/CONFIRM_ADDRESS_SUCCESS': store,
  },
)
