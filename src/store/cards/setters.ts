import {setter} from '../handleActions'

export const setCards = setter('CARDS/SET_CARDS')
export const setCardBalance = setter('CARDS/SET_CARD_BALANCE')

/** Whoever fetched card details sends this once they are no longer shown or used. */
export const clearCardDetails = (accountId: string) =>
  ({type: 'CARDS/CLEAR_CARD_DETAILS', payload: {accountId}}) as const
