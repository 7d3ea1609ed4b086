import {object, string} from 'yup'
import {formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

export const SetAllowanceAmountCardValidationSchema = ({
  transferLimits: {MIN_SEND_AMOUNT, MAX_SEND_AMOUNT},
}: {
  transferLimits: TransferLimitsConfig
}) =>
  object({
    amount: string()
      .required('Amount is required')
      .test(
        'minimum',
        `Amount cannot be less than ${formatAmountToCurrency(MIN_SEND_AMOUNT)}.`,
        (amount) => Number(amount) >= Number(MIN_SEND_AMOUNT),
      )
      .test(
        'maximum',
        `Amount exceeds your limit of ${formatAmountToCurrency(MAX_SEND_AMOUNT)} per weekly allowance.`,
        (amount) => Number(amount) <= Number(MAX_SEND_AMOUNT),
      ),
  })
