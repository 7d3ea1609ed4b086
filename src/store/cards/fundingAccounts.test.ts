/*
 * Checks the order and choice of bank accounts, and the bounds used when the configuration has
 * none.
 */
import {
  filterOutIneligibleAccounts,
  getAddFundsDailyLimit,
  getEligibleCreditAccount,
  getMinimumWithdrawalAmount,
  getWithdrawFundsDailyLimit,
  orderAccountsByAccountType,
  type VQLAccount,
} from './fundingAccounts'

const account = (maskedAccountId: string, acctType: VQLAccount['acctType'], acctAvailableBalance: string) =>
  ({maskedAccountId, acctType, acctAvailableBalance}) as VQLAccount
/**
 * One account just above zero, one at zero, one overdrawn and one with plenty: only A and D have
 * money to offer.
 */
const accounts = [
  account('A', 'DDA', '0.01'),
  account('B', 'VSA', '0'),
  account('C', 'DDA', '-5'),
  account('D', 'VSA', '20'),
]
const names = (list: VQLAccount[]) => list.map(({maskedAccountId}) => maskedAccountId).join('')

test('credit cards come first, and empty accounts are not offered', () => {
  // B and D are the credit cards; within each type the given order stays, as sorting is stable.
  expect(names(orderAccountsByAccountType(accounts))).toBe('BDAC')
  expect(names(filterOutIneligibleAccounts(orderAccountsByAccountType(accounts)))).toBe('DA')
  expect(getEligibleCreditAccount(accounts)?.maskedAccountId).toBe('D')
  // Without D the only credit card left is B, which is empty.
  expect(getEligibleCreditAccount(accounts.slice(0, 3))).toBeUndefined()
})

test('bounds that the configuration lacks refuse no sum', () => {
  const limits = {SHOW_FUNDING_CHEQUING_ACCOUNTS: true}
  expect(getAddFundsDailyLimit(accounts[0], limits).gte(1_000_000)).toBe(true)
  expect(getWithdrawFundsDailyLimit(limits).gte(1_000_000)).toBe(true)
  expect(getMinimumWithdrawalAmount(limits).toNumber()).toBe(0.01)
})
