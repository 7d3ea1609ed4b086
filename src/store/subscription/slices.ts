/*
 * Keeps the last lists that were read; a success replaces the whole list, and both start empty.
 */
import {handleActions} from '../handleActions'
import type {Pricing, Subscription} from './types'

/** Only the first entry is read. */
export const subscription = handleActions<Subscription[]>([], {
  'SUBSCRIPTIONS/GET_SUBSCRIPTIONS_SUCCESS': (_, {payload}) => payload.data,
})

export const pricings = handleActions<Pricing[]>([], {
  'PRICING/GET_ACTIVE_PRICINGS_SUCCESS': (_, {payload}) => payload.data,
})
