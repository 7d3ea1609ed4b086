import Decimal from 'decimal.js'
import {DecimalConstants} from '@/core/DecimalConstants'
import {readSum} from '@/core/format/money'
import type {FundingLimitsConfig} from '../appConfig/types'
import {apiClient} from '../http/client'
import {compareTexts} from '../members/order'

export const VQLAccountType = {DDA: 'DDA', VSA: 'VSA'} as const

/** An account at the bank: a deposit account (DDA) or a credit card (VSA). */
export interface VQLAccount {
  acctType: keyof typeof VQLAccountType
  acctDDASubType?: string
  acctCCBrandType?: string
  maskedAccountId: string
  acctBalance: number | string
  acctAvailableBalance: number | string
  acctCur: string
}

export const getVQLAccounts = async () =>
  (await apiClient.get<{accounts: VQLAccount[]}>('/cards/vql-accounts')).data

/** Whether the account that was signed in to at the bank is the parent's own. */
export const validateVQLAccountUsedToLoadFunds = async () =>
  (await apiClient.post<{redirectDeepLink?: string}>('/funding/validate-funding-account')).data

/** Credit cards before deposit accounts. */
export const orderAccountsByAccountType = (accounts: readonly VQLAccount[]) =>
  [...accounts].sort((a, b) => compareTexts(b.acctType, a.acctType))

export const getAvailableFunds = ({acctAvailableBalance}: VQLAccount) =>
  readSum(acctAvailableBalance) ?? DecimalConstants.ZERO
const hasMoney = (account: VQLAccount) => getAvailableFunds(account).gt(0)

export const filterOutIneligibleAccounts = (accounts: readonly VQLAccount[]) => accounts.filter(hasMoney)

export const getEligibleCreditAccount = (accounts: readonly VQLAccount[]) =>
  accounts.find((account) => account.acctType === VQLAccountType.VSA && hasMoney(account))

/** A bound that the configuration lacks binds nothing: the back end checks every sum itself. */
const upTo = (limit: number | undefined) => new Decimal(limit ?? Infinity)

/** The most that one addition may bring. */
export const getAddFundsDailyLimit = ({acctType}: VQLAccount, limits: FundingLimitsConfig) =>
  upTo(
    acctType === VQLAccountType.DDA
      ? limits.ONE_TIME_CHEQUING_MONETARY_LIMIT
      : limits.ONE_TIME_CREDIT_MONETARY_LIMIT,
  )

export const getWithdrawFundsDailyLimit = (limits: FundingLimitsConfig) =>
  upTo(limits.WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT)

export const getMinimumWithdrawalAmount = (limits: FundingLimitsConfig) =>
  new Decimal(limits.MINIMUM_WITHDRAWAL_AMOUNT ?? 0.01)

export type LoadAmounts = Record<'newBalance' | 'oldBalance' | 'feeAmount', Decimal.Value | null>
export type LoadedAmounts = ReturnType<typeof formatAddFundsResponsePayload>

/** The money has moved, whatever the answer lacks. */
export const formatAddFundsResponsePayload = (answer: Partial<LoadAmounts>) => ({
  ...answer,
  newBalance: readSum(answer.newBalance),
  oldBalance: readSum(answer.oldBalance),
  feeAmount: readSum(answer.feeAmount) ?? new Decimal(0),
})
