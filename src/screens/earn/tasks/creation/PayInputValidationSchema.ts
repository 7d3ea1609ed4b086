/*
 * Builds the yup schema for the pay of a task from the configured send limits, which serve
 * directly as its min and max; an amount equal to either limit passes.
 */
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

export const PayInputValidationSchema = ({
  MIN_SEND_AMOUNT: min,
  MAX_SEND_AMOUNT: max,
}: TransferLimitsConfig) =>
  object({
    payoutAmount: amountField(
      (amount) => [
        [amount >= min, `Minimum payment for a task is ${formatAmountToCurrency(min)}.`],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per task.`],
      ],
      'Payment is required',
    ),
  })
