/*
 * Reduces card actions into a map from account id to card. Card lists pass through overKnown
 * before they are merged, and balances through withBalance, which skips what is missing. Card
 * details arrive by one action and are cut down to four digits by another. A replacement card is
 * written after the old id is taken out, so it stays even under the same id.
 */
import type Decimal from 'decimal.js'
import {handleActions, merged, patched, withoutKey} from '../handleActions'
import type {Card, CardsMap} from './types'

/**
 * A zero balance is still stored, because a Decimal is an object and therefore truthy.
 */
const withBalance = (state: CardsMap, accountId?: string, balance?: Decimal) =>
  accountId && balance ? patched(state, accountId, {balance}) : state

const setBalance = (state: CardsMap, {payload}: {payload: {accountId?: string; newBalance?: Decimal}}) =>
  withBalance(state, payload.accountId, payload.newBalance)

/** Forgets the details, but for the last digits, which the face of the card shows. */
const clearDetails = (state: CardsMap, accountId: string) => {
  // An unknown account yields no details, so the same state comes back and no empty card is added.
  const {cardDetails, ...card} = state[accountId] ?? {}
  if (!cardDetails) return state
  return {
    ...state,
    [accountId]: {...card, lastFourDigits: card.lastFourDigits || cardDetails.cardId.slice(-4)},
  }
}

/** The family comes without the details that a child may be reading, and may lack the last digits. */
const overKnown = (known: Card | undefined, card: Card): Card => {
  const lastFourDigits = known?.lastFourDigits || known?.cardDetails?.cardId.slice(-4)
  // With 4821 known, an incoming 9377 is another number, so the old details go. A card without
  // digits doesn't count as new.
  const hasNewNumber = !!card.lastFourDigits && card.lastFourDigits !== lastFourDigits
  return hasNewNumber ? card : {...known, ...card, lastFourDigits}
}

const reload = (state: CardsMap, cards: CardsMap = {}) =>
  merged(
    state,
    Object.fromEntries(Object.entries(cards).map(([id, card]) => [id, overKnown(state[id], card)])),
  )

/** The digital cards of the family. */
export const cards = handleActions<CardsMap>(
  {},
  {
    'CARDS/CREATE_CARD_SUCCESS': (state, {payload}) => reload(state, payload),
    'CARDS/GET_CARDS_SUCCESS': (state, {payload}) => reload(state, payload),
    'CARDS/SET_CARDS': (state, {payload}) => reload(state, payload),
    'CARDS/REPORT_UNAUTHORIZED_TRANSACTIONS_SUCCESS': (state, {payload}) => reload(state, payload.cards),
    'CARDS/UPDATE_CARD_STATUS_SUCCESS': (state, {payload: {cardId, accountStatus}}) =>
      patched(state, cardId, {status: accountStatus}),
    'CARDS/SEND_MONEY_SUCCESS': (state, {payload}) => {
      // The second balance is set on the result of the first; starting from `state` again would
      // lose the sender's.
      const sent = withBalance(state, payload.accountId, payload.accountNewBalance)
      return withBalance(sent, payload.toAccountId, payload.toAccountNewBalance)
    },
    'CARDS/ADD_FUNDS_SUCCESS': setBalance,
    'CARDS/UPDATE_CARD_BALANCE_SUCCESS': setBalance,
    'CARDS/SET_CARD_BALANCE': setBalance,
    'CARDS/GET_CARD_DETAILS_SUCCESS': (state, {payload: {accountId, cardDetails}}) =>
      accountId ? patched(state, accountId, {cardDetails}) : state,
    'CARDS/CLEAR_CARD_DETAILS': (state, {payload}) => clearDetails(state, payload.accountId),
    'CARDS/REQUEST_NEW_DIGITAL_CARD_SUCCESS': (state, {payload: {card, currentCardId}}) => ({
      ...withoutKey(state, currentCardId),
      [card.accountId]: card,
    }),
  },
)
