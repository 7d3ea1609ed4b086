/** Why a withdrawal was refused, as the back end names it. */
export const WithdrawalRequestErrorEnum = {
  DAILY_LIMIT_ERROR: 'WITHDRAW_DAILY_OCCURRENCE_TRANSFER_LIMIT',
  DAILY_AMOUNT_ERROR: 'WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT',
  MONTHLY_LIMIT_ERROR: 'WITHDRAW_MONTHLY_OCCURRENCE_TRANSFER_LIMIT',
  MONTHLY_AMOUNT_ERROR: 'WITHDRAW_MONTHLY_MONETARY_TRANSFER_LIMIT',
} as const

export interface WithdrawalErrorBody {
  type: (typeof WithdrawalRequestErrorEnum)[keyof typeof WithdrawalRequestErrorEnum] | (string & {})
  /** A number of withdrawals, or dollars. */
  limit?: number | string
  exceededAmount?: number | string
}
