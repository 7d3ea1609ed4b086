/*
 * Builds the rules for the weekly amount from the transfer limits that the caller took from the
 * store.
 */
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

/**
 * Both limits are inclusive: with 1 and 100, the amounts 1 and 100 pass, and 101 gets the second
 * message.
 */
export const SetAllowanceAmountCardValidationSchema = ({
  transferLimits: {MIN_SEND_AMOUNT: min, MAX_SEND_AMOUNT: max},
}: {
  transferLimits: TransferLimitsConfig
}) =>
  object({
    amount: amountField(
      (amount) => [
        [amount >= min, `Amount cannot be less than ${formatAmountToCurrency(min)}.`],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per weekly allowance.`],
      ],
      'Amount is required',
    ),
  })
