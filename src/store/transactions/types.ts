export interface Transaction {
  transactionId: string
  description: string
  /** Signed: credits above zero. */
  amount: number | string
  /** A UTC date-time. */
  postedDate: string
  transactionType:
    'PROMO_CODE' | 'DEPOSIT' | 'TRANSFER' | 'WITHDRAWAL' | 'WITHDRAWAL_CANCELLED' | (string & {})
  /** Ids; the first one is shown. */
  reactions?: string[]
}

export interface Reaction {
  reactionId: string
  reaction: string
  /** A member's id. */
  reactedByUser: string
}

export interface UpcomingPayment {
  description: string
  postedDate: string
  amount: number | string
}

export type TransactionsMap = Record<string, Transaction>
export type ReactionsMap = Record<string, Reaction>
