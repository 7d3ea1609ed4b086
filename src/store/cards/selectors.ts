/*
 * Finds cards and their request states for the screens. A card is reached through its member,
 * whose `card` is the key into the cards' map, so both the member and the card must be loaded
 * before anything is found.
 */
import {DecimalConstants} from '@/core/DecimalConstants'
import {currentUserState, getMemberById} from '../members/selectors'
import {requestState} from '../requests/requestState'
import type {RootState} from '../types'
import {isLocked, type Card} from './types'

export const cardsState = (state: RootState) => state.cards

/**
 * Gives undefined for a member without a card, and also for an id whose card isn't in the store
 * yet.
 */
const cardOf = (state: RootState, accountId?: string): Card | undefined =>
  accountId ? state.cards[accountId] : undefined

export const getCardByMemberId = (state: RootState, memberId?: string) =>
  cardOf(state, getMemberById(state, memberId)?.card)

/** Nothing while a card's balance is unknown. */
export const getCardBalanceByMemberId = (state: RootState, memberId?: string) => {
  // Having no card and not knowing its balance differ: the first gives zero, the second undefined.
  const card = getCardByMemberId(state, memberId)
  return card ? card.balance : DecimalConstants.ZERO
}

/** A parent's wallet, or a child's own card. */
export const getCurrentUserCard = (state: RootState) => cardOf(state, currentUserState(state)?.card)
/**
 * Present only between fetching the details and `clearCardDetails`.
 */
export const getCurrentUserCardDetails = (state: RootState) => getCurrentUserCard(state)?.cardDetails

/** For display and for comparing in forms; sums are made with the exact balance. */
export const getBalance = (state: RootState) => getCurrentUserCard(state)?.balance?.toNumber() ?? 0

export const isCurrentUserCardLocked = (state: RootState) => isLocked(getCurrentUserCard(state))

/**
 * One flag for all the card requests listed.
 */
export const selectCardIsLoading = requestState(
  'CARDS/CREATE_CARD',
  'CARDS/SEND_MONEY',
  'CARDS/UPDATE_CARD_STATUS',
  'CARDS/GET_CARDS',
  'CARDS/GET_CARD_DETAILS',
  'CARDS/ADD_FUNDS',
  'CARDS/UPDATE_CARD_BALANCE',
  'CARDS/REQUEST_NEW_DIGITAL_CARD',
  'CARDS/REPORT_UNAUTHORIZED_TRANSACTIONS',
).isLoading
export const selectIsCreateCardLoading = requestState('CARDS/CREATE_CARD').isLoading
export const {isLoading: selectIsAddFundsLoading, error: selectAddFundsErrorAction} =
  requestState('CARDS/ADD_FUNDS')
export const selectUpdateCardBalanceLoading = requestState('CARDS/UPDATE_CARD_BALANCE').isLoading
export const selectSendMoneyErrorAction = requestState('CARDS/SEND_MONEY').error
export const selectRequestNewDigitalCardErrorAction = requestState('CARDS/REQUEST_NEW_DIGITAL_CARD').error
