/*
 * Makes the action creator that hands a map of addresses to the store.
 */
import {setter} from '../handleActions'

export const setAddresses = setter('ADDRESSES/SET_ADDRESSES')
