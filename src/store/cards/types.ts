import type Decimal from 'decimal.js'
import {named} from '@/core/named'

type ValueOf<Enum> = Enum[keyof Enum]

export const CardStatusEnum = named('ACTIVE', 'FROZEN', 'CANCELLED', 'ORDERED')
export type CardStatus = ValueOf<typeof CardStatusEnum>

/** A locked digital card reads CANCELLED, a locked physical one FROZEN. One on its way isn't locked. */
export const isLocked = (card?: {status?: CardStatus; physicalCardStatus?: CardStatus}) =>
  card?.status === CardStatusEnum.CANCELLED || card?.physicalCardStatus === CardStatusEnum.FROZEN

export const CardTypeEnum = named('PHYSICAL', 'DIGITAL')
export type CardType = ValueOf<typeof CardTypeEnum>

/** What is asked for when a digital card is locked or unlocked. */
export const AccountStatusEnum = {ACTIVE: 'ACTIVATE_ACCOUNT', DEACTIVATE: 'DEACTIVATE_ACCOUNT'} as const
export type AccountStatus = ValueOf<typeof AccountStatusEnum>

export const CardtoCardErrorEnum = named(
  'CHILD_CARD_MIN_BALANCE',
  'PARENT_CARD_MIN_BALANCE',
  'CHILD_CARD_MAX_BALANCE',
  'PARENT_CARD_MAX_BALANCE',
  'MINIMUM_TRANSFER_AMOUNT',
)

export const TransferRequestErrorEnum = named(
  'DAILY_MONETARY_TRANSFER_LIMIT',
  'DAILY_OCCURRENCE_TRANSFER_LIMIT',
  'MONTHLY_MONETARY_TRANSFER_LIMIT',
  'MONTHLY_OCCURRENCE_TRANSFER_LIMIT',
  'PARENT_DAILY_MONETARY_TRANSFER_LIMIT',
  'PARENT_DAILY_OCCURRENCE_TRANSFER_LIMIT',
  'PARENT_MONTHLY_MONETARY_TRANSFER_LIMIT',
  'PARENT_MONTHLY_OCCURRENCE_TRANSFER_LIMIT',
  'CHILD_DAILY_MONETARY_TRANSFER_LIMIT',
  'CHILD_DAILY_OCCURRENCE_TRANSFER_LIMIT',
  'CHILD_MONTHLY_MONETARY_TRANSFER_LIMIT',
  'CHILD_MONTHLY_OCCURRENCE_TRANSFER_LIMIT',
)

export const LoadRequestErrorEnum = named(
  'DAILY_MONETARY_LIMIT',
  'MONTHLY_MONETARY_LIMIT',
  'DAILY_TRANSACTION_LIMIT',
  'MONTHLY_TRANSACTION_LIMIT',
  'OTHER',
)

export const CardLoadFundErrorEnum = named('FUND_ACCOUNT_FROM_SUSPENSE_LEDGER_ERROR')

/** Why the wallet wasn't loaded. Amounts in dollars; a limit on the number of loads is a count. */
export interface LoadErrorBody {
  type: string
  amountRequested?: number | string
  amountLoaded?: number | string
  limit?: number | string
  currentBalance?: number | string
}

export const CardActivationErrorEnum = named(
  'WRONG_PIN_CODE',
  'WRONG_PIN_CODE_WARNING',
  'WRONG_PIN_CODE_LOCKED',
)

/** In memory only, while a screen shows or uses them. */
export interface CardDetails {
  cardId: string
  cardholderName: string
  expiryDate: string
  cvv: string
}

export interface Card {
  accountId: string
  status: CardStatus
  /** Absent when it couldn't be read. */
  balance?: Decimal
  lastFourDigits?: string
  /** The holder's member id. */
  primaryCustomerId?: string
  type?: CardType
  createdAt?: string
  cardDetails?: CardDetails
}

export type CardsMap = Record<string, Card>
