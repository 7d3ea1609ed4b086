import {object, string} from 'yup'
import {currencyStringToNumber, formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

export const PayInputValidationSchema = ({MIN_SEND_AMOUNT, MAX_SEND_AMOUNT}: TransferLimitsConfig) =>
  object({
    payoutAmount: string()
      .required('Payment is required')
      .test(
        'minimum',
        `Minimum payment for a task is ${formatAmountToCurrency(MIN_SEND_AMOUNT)}.`,
        (amount) => currencyStringToNumber(amount) >= Number(MIN_SEND_AMOUNT),
      )
      .test(
        'maximum',
        `Amount exceeds your limit of ${formatAmountToCurrency(MAX_SEND_AMOUNT)} per task.`,
        (amount) => currencyStringToNumber(amount) <= Number(MAX_SEND_AMOUNT),
      ),
  })
