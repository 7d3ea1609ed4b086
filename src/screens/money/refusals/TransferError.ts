import {TransferRequestErrorEnum} from '@/store/cards/types'

/** Why the back end refused a transfer; which figures come depends on the reason. */
export interface TransferError {
  type?: string
  /** Dollars, or a number of transfers. */
  limit?: number | string
  exceededAmount?: number | string
  currentBalance?: number | string
  amountRequested?: number | string
}

export const isLimitReached = ({type = '', limit}: TransferError) =>
  !!Number(limit) && type in TransferRequestErrorEnum
