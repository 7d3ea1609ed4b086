import type {CardType} from '@/store/cards/types'
import type {MissingCardStep} from '../missing-card/types'

export type ReplacementReason = 'DAMAGED' | 'LOST/STOLEN'

/** What is replaced, and a physical card's reason. */
export type RequestNewCardPath =
  {type: Extract<CardType, 'DIGITAL'>} | {type: Extract<CardType, 'PHYSICAL'>; reason: ReplacementReason}

export interface NewCardShared {
  memberId: string
  /** Decides which pages follow. */
  choosePath: (path: RequestNewCardPath) => void
}

export type NewCardStep = MissingCardStep<NewCardShared>
