/*
 * Holds the rules for naming bank accounts and for deciding whether chequing accounts may be used
 * yet. The info message relies on the same held-back check as the account list.
 */
import {Config} from '@/core/config/Config'
import type {FundingLimitsConfig} from '@/store/appConfig/types'
import {getEligibleCreditAccount, type VQLAccount} from '@/store/cards/fundingAccounts'

export const isChequingAccount = ({acctDDASubType}: VQLAccount) => acctDDASubType === 'Chequing'

/**
 * An empty subtype or brand falls back like a missing one: a DDA account without a subtype reads
 * 'Deposit', a VSA account without a brand 'Credit Card'. Other account types show their raw code.
 */
export const getAccountDisplayName = ({acctType, acctDDASubType, acctCCBrandType}: VQLAccount) => {
  if (acctType === 'DDA') return acctDDASubType || 'Deposit'
  if (acctType === 'VSA') return acctCCBrandType || 'Credit Card'
  return acctType as string
}

/** Chequing accounts wait for their turn while there is a credit card to take the money from. */
export const areChequingAccountsHeldBack = (
  accounts: readonly VQLAccount[],
  limits: FundingLimitsConfig | undefined,
) => !limits?.SHOW_FUNDING_CHEQUING_ACCOUNTS && getEligibleCreditAccount(accounts) !== undefined

export const getAccountSelectionInfoMessage = (
  accounts: readonly VQLAccount[],
  limits: FundingLimitsConfig | undefined,
) => {
  // Comes first because an empty list has no credit account either and would otherwise end without
  // a message.
  if (accounts.length === 0)
    return `It looks like you do not have an eligible VQL account or credit card. Contact us at ${Config.SUPPORT_EMAIL}`
  if (areChequingAccountsHeldBack(accounts, limits))
    return 'You can currently add funds from your VQL credit card. Chequing account will be available soon.'
  return undefined
}
