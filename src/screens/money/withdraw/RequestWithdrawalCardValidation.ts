/*
 * Builds the yup schema for the withdrawal form: a single amount, checked against the available
 * funds, a minimum and a daily limit. Each check pairs the condition that has to hold with the
 * message for when it doesn't.
 */
import {object} from 'yup'
import {formatAmountToCurrency} from '@/core/format/money'
import type {FundingLimitsConfig} from '@/store/appConfig/types'
import {getMinimumWithdrawalAmount, getWithdrawFundsDailyLimit} from '@/store/cards/fundingAccounts'
import type {WithdrawalLimit} from '@/store/withdrawFunds/slice'
import {amountField} from '@/components/amounts/amountField'

interface Bounds {
  /** Missing until the back end has told its configuration. */
  FUNDING_CONFIG?: FundingLimitsConfig
  withdrawalLimits: WithdrawalLimit
}

export const RequestWithdrawalCardValidation = ({FUNDING_CONFIG, withdrawalLimits}: Bounds) => {
  // A missing limit counts as 0, so no amount above 0 passes the first check then.
  const available = Number(withdrawalLimits.maxWithdrawalLimit ?? 0)
  const minimum = FUNDING_CONFIG ? getMinimumWithdrawalAmount(FUNDING_CONFIG).toNumber() : 0
  // Without a configuration both bounds are 0: an amount of 20 passes the minimum (20 >= 0) but
  // fails the daily limit (20 <= 0).
  const dailyLimit = FUNDING_CONFIG ? getWithdrawFundsDailyLimit(FUNDING_CONFIG).toNumber() : 0

  return object({
    withdrawalAmount: amountField((amount) => [
      [amount <= available, `Amount cannot exceed available funds of ${formatAmountToCurrency(available)}.`],
      [amount >= minimum, `The minimum amount you can withdraw is ${formatAmountToCurrency(minimum)}`],
      [
        amount <= dailyLimit,
        `This amount exceeds the daily limit of ${formatAmountToCurrency(dailyLimit)}. Please try again.`,
      ],
    ]),
  })
}
