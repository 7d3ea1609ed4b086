import type {AddressesMap} from './types'

export const setAddresses = (payload: AddressesMap) => ({type: 'ADDRESSES/SET_ADDRESSES', payload}) as const
