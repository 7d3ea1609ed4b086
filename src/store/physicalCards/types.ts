import {named} from '@/core/named'
import type {CardStatus} from '../cards/types'
import type {UserType} from '../members/types'

/** What is asked of a physical card: a plain lock or unlock, or the reason of a replacement. */
export const PhysicalCardStatusUpdate = named(
  'LOST_STOLEN',
  'DAMAGED',
  'UNAUTHORIZED_TRANSACTIONS',
  'DEFAULT_LOCK',
  'DEFAULT_UNLOCK',
)
export type PhysicalCardStatusUpdate = keyof typeof PhysicalCardStatusUpdate

export const CardReplacementEnum = named('LOST_STOLEN', 'DAMAGED', 'UNAUTHORIZED_TRANSACTIONS')
export type CardReplacement = keyof typeof CardReplacementEnum

/** One report on a card. */
export interface PhysicalCardReplacement {
  requestedAt?: string
  userType: UserType
  replacementReason: CardReplacement
  /** "YYYY-MM-DD", once it has been given. */
  missingDate?: string
}

export interface PhysicalCard {
  physicalCardId: string
  physicalCardPrn?: string
  physicalCardStatus: CardStatus
  addressId?: string
  memberId: string
  activationAttempts?: number
  physicalCardReplacements?: PhysicalCardReplacement[]
}

export type PhysicalCardsMap = Record<string, PhysicalCard>

/** The body of a refused activation. */
export interface CardActivationError {
  type: string
  meta?: {physicalCardId: string; activationAttempts: number}
}
