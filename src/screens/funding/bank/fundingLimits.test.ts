/*
 * Runs the amount rules and the overdraft check over the same table of accounts and amounts,
 * mostly one cent either side of a boundary.
 */
import type {FundingLimitsConfig} from '@/store/appConfig/types'
import type {VQLAccount} from '@/store/cards/fundingAccounts'
import {AmountSelectionCardValidationSchema, checkIsAccountGoingIntoOverdraft} from './fundingLimits'

/**
 * The cast allows a partial config; only the two one-time limits are filled in.
 */
const limits = {
  ONE_TIME_CHEQUING_MONETARY_LIMIT: 3000,
  ONE_TIME_CREDIT_MONETARY_LIMIT: 1000,
} as FundingLimitsConfig
const shared = {maskedAccountId: '****1', acctCur: 'CAD'}
/**
 * The gap between 100 held and 600 available is the overdraft range: 100 needs none, 100.01 to 600
 * do, and 600.01 is refused outright.
 */
const chequing: VQLAccount = {
  ...shared,
  acctType: 'DDA',
  acctDDASubType: 'Chequing',
  acctBalance: '100.00',
  acctAvailableBalance: '600.00',
}
/**
 * A balance of zero shows that credit accounts are never reported as going into overdraft.
 */
const credit: VQLAccount = {...shared, acctType: 'VSA', acctBalance: 0, acctAvailableBalance: 5000}

test.each([
  [chequing, 0.99, 'Amount cannot be less than $1.00.', false],
  [chequing, 1, undefined, false],
  [chequing, 100, undefined, false],
  [chequing, 100.01, undefined, true],
  [chequing, 600, undefined, true],
  [chequing, 600.01, 'Amount cannot exceed available funds of $600.00.', false],
  [chequing, 3000.01, 'This amount exceeds the daily limit of $3,000.00. Please try again.', false],
  [credit, 1000, undefined, false],
  [credit, 1000.01, 'This amount exceeds the daily limit of $1,000.00. Please try again.', false],
])('from %j the amount %p is refused with %p', (account, selectedAmount, message, isOverdraft) => {
  // Wrapped in a function because validateSync throws on refusal and toThrow has to make the call
  // itself.
  const check = () => AmountSelectionCardValidationSchema(account, limits).validateSync({selectedAmount})
  if (message) expect(check).toThrow(message)
  else expect(check()).toEqual({selectedAmount})
  // Checked for refused amounts too, where the answer must be false.
  expect(checkIsAccountGoingIntoOverdraft(account, selectedAmount)).toBe(isOverdraft)
})
