/*
 * Builds the form schema for money sent to a child, from the configured limits and the parent's
 * balance.
 */
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

interface Bounds {
  transferLimits: TransferLimitsConfig
  parentBalance: number
}

/**
 * With a max of 200 and a balance of 50, an amount of 60 breaks the funds rule. With a balance of
 * 200 or more, 250 breaks only the limit rule.
 */
export const SendMoneyValidationSchema = ({
  transferLimits: {MIN_SEND_AMOUNT: min, MAX_SEND_AMOUNT: max},
  parentBalance,
}: Bounds) =>
  object({
    amount: amountField(
      (amount) => [
        [amount >= min, `Amount cannot be less than ${formatAmountToCurrency(min)}.`],
        // Where the limit is the lower bound, it is the one to name.
        [
          amount <= parentBalance || parentBalance >= max,
          `Amount cannot exceed available funds of ${formatAmountToCurrency(parentBalance)}.`,
        ],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per transfer.`],
      ],
      'Amount is required',
    ),
  })
