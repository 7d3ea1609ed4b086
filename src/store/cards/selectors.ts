import {DecimalConstants} from '@/core/DecimalConstants'
import {currentUserState, getMemberById} from '../members/selectors'
import {selectErroredSelectorByActionType, selectLoadingSelectorByActionTypes} from '../requests/selectors'
import type {RootState} from '../types'
import {CardStatusEnum, type Card} from './types'

const REQUESTS = [
  'CREATE_CARD',
  'SEND_MONEY',
  'UPDATE_CARD_STATUS',
  'GET_CARDS',
  'GET_CARD_DETAILS',
  'ADD_FUNDS',
  'UPDATE_CARD_BALANCE',
  'REQUEST_NEW_DIGITAL_CARD',
  'REPORT_UNAUTHORIZED_TRANSACTIONS',
]
export const CARD_REQUESTS_LOADING_TYPES = REQUESTS.map((name) => `CARDS/${name}_START`)
export const CARD_REQUESTS_ERROR_TYPES = REQUESTS.map((name) => `CARDS/${name}_ERROR`)

export const cardsState = (state: RootState) => state.cards

const cardOf = (state: RootState, accountId?: string): Card | undefined =>
  accountId ? state.cards[accountId] : undefined

export const getCardByMemberId = (state: RootState, memberId?: string) =>
  cardOf(state, getMemberById(state, memberId)?.card)

export const getCardBalanceByMemberId = (state: RootState, memberId?: string) =>
  getCardByMemberId(state, memberId)?.balance ?? DecimalConstants.ZERO

/** A parent's wallet, or a child's own card. */
export const getCurrentUserCard = (state: RootState) => cardOf(state, currentUserState(state)?.card)
export const getCurrentUserCardDetails = (state: RootState) => getCurrentUserCard(state)?.cardDetails

/** For display and for comparing in forms; sums are made with the exact balance. */
export const getBalance = (state: RootState) => getCurrentUserCard(state)?.balance?.toNumber() ?? 0

export const isCurrentUserCardLocked = (state: RootState) =>
  getCurrentUserCard(state)?.status === CardStatusEnum.CANCELLED

const isLoading = (name: string) => {
  const types = [`CARDS/${name}_START`]
  return (state: RootState) => selectLoadingSelectorByActionTypes(state, types)
}
const errorAction = (name: string) => (state: RootState) =>
  selectErroredSelectorByActionType(state, `CARDS/${name}_ERROR`)

export const selectCardIsLoading = (state: RootState) =>
  selectLoadingSelectorByActionTypes(state, CARD_REQUESTS_LOADING_TYPES)
export const selectIsCreateCardLoading = isLoading('CREATE_CARD')
export const selectIsAddFundsLoading = isLoading('ADD_FUNDS')
export const selectUpdateCardBalanceLoading = isLoading('UPDATE_CARD_BALANCE')
export const selectSendMoneyErrorAction = errorAction('SEND_MONEY')
export const selectAddFundsErrorAction = errorAction('ADD_FUNDS')
export const selectRequestNewDigitalCardErrorAction = errorAction('REQUEST_NEW_DIGITAL_CARD')
