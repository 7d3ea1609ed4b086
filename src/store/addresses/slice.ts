import {handleActions, merged} from '../handleActions'
import type {AddressesMap} from './types'

export const addresses = handleActions<AddressesMap>(
  {},
  {
    'ADDRESSES/SET_ADDRESSES': (state, {payload}) => merged(state, payload),
    'ADDRESSES/UPDATE_ADDRESS_SUCCESS': (state, {payload: {address}}) =>
      merged(state, {[address.addressId]: address}),
  },
)
