/*
 * Decides whether an amount may be taken from an account and words the refusal if not. The schema
 * hands each amount to one function that checks the minimum, then the ceiling, and then finds out
 * which ceiling was hit. Sums are compared as Decimals to avoid floating-point error.
 */
import Decimal from 'decimal.js'
import {number, object} from 'yup'
import {formatAmountToCurrency, readSum} from '@/core/format/money'
import type {FundingLimitsConfig} from '@/store/appConfig/types'
import {getAddFundsDailyLimit, getAvailableFunds, type VQLAccount} from '@/store/cards/fundingAccounts'
import {isChequingAccount} from './accounts'

/** The bank lends what the account itself doesn't hold. */
export const checkIsAccountGoingIntoOverdraft = (account: VQLAccount, amount: Decimal.Value) =>
  isChequingAccount(account) &&
  getAvailableFunds(account).gte(amount) &&
  !readSum(account.acctBalance)?.gte(amount)

/**
 * The tighter of the two bounds wins: 600 available under a limit of 3000 gives 600.
 */
export const getMaxFundingAmount = (account: VQLAccount, limits: FundingLimitsConfig) =>
  Decimal.min(getAvailableFunds(account), getAddFundsDailyLimit(account, limits))

export const getMinFundingAmount = () => 1

export const checkIsAmountOverOneTimeLimit = (
  amount: Decimal.Value,
  account: VQLAccount,
  limits: FundingLimitsConfig,
) => getAddFundsDailyLimit(account, limits).lt(amount)

const refusalOf = (amount: number, account: VQLAccount, limits: FundingLimitsConfig) => {
  const money = (value: Decimal.Value) => formatAmountToCurrency(new Decimal(value).toFixed())
  // Both bounds are inclusive, so exactly 1 passes and 0.99 doesn't.
  if (getMinFundingAmount() > amount) return `Amount cannot be less than ${money(getMinFundingAmount())}.`
  if (getMaxFundingAmount(account, limits).gte(amount)) return undefined
  // The limit is tested first because an amount can break both bounds. With 600 available and a
  // limit of 3000, 3000.01 is told about the limit and 600.01 about the available funds.
  return checkIsAmountOverOneTimeLimit(amount, account, limits)
    ? `This amount exceeds the daily limit of ${money(getAddFundsDailyLimit(account, limits))}. Please try again.`
    : `Amount cannot exceed available funds of ${money(getAvailableFunds(account))}.`
}

export const AmountSelectionCardValidationSchema = (account: VQLAccount, limits: FundingLimitsConfig) =>
  object({
    selectedAmount: number()
      .required('Amount is required')
      .test('min, exceeds daily limit, or available funds', (amount, {createError}) => {
        // An undefined amount passes here, since the required rule already reports it.
        const message = amount === undefined ? undefined : refusalOf(amount, account, limits)
        return message === undefined || createError({message})
      }),
  })
