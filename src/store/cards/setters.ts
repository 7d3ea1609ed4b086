import type Decimal from 'decimal.js'
import type {CardsMap} from './types'

export const setCards = (payload: CardsMap) => ({type: 'CARDS/SET_CARDS', payload}) as const

export const setCardBalance = (payload: {accountId: string; newBalance: Decimal}) =>
  ({type: 'CARDS/SET_CARD_BALANCE', payload}) as const

/** Whoever fetched card details sends this once they are no longer shown or used. */
export const clearCardDetails = (accountId: string) =>
  ({type: 'CARDS/CLEAR_CARD_DETAILS', payload: {accountId}}) as const
