import {object, string} from 'yup'
import {formatAmountToCurrency} from '@/core/format/money'
import type {TransferLimitsConfig} from '@/store/appConfig/types'

interface Bounds {
  transferLimits: TransferLimitsConfig
  parentBalance: number
}

export const SendMoneyValidationSchema = ({transferLimits, parentBalance}: Bounds) => {
  const {MIN_SEND_AMOUNT: min, MAX_SEND_AMOUNT: max} = transferLimits

  const complaint = (amount: number) => {
    if (amount < min) return `Amount cannot be less than ${formatAmountToCurrency(min)}.`
    if (amount <= Math.min(parentBalance, max)) return undefined
    return parentBalance < max
      ? `Amount cannot exceed available funds of ${formatAmountToCurrency(parentBalance)}.`
      : `Amount exceeds your limit of ${formatAmountToCurrency(max)} per transfer.`
  }

  return object({
    amount: string()
      .required('Amount is required')
      .test('min, exceeds daily transfer, or available funds', (amount, {createError}) => {
        const message = complaint(Number(amount))
        return message === undefined || createError({message})
      }),
  })
}
