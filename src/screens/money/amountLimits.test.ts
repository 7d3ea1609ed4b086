import type {FundingLimitsConfig, TransferLimitsConfig} from '@/store/appConfig/types'
import {SendMoneyValidationSchema} from './send-to-child/SendMoney'
import {SendMoneyToParentInputCardValidationSchema} from './send-to-parent/SendMoneyToParent'
import {RequestWithdrawalCardValidation} from './withdraw/RequestWithdrawal'

const toChild =
  (
    parentBalance: number,
    transferLimits: TransferLimitsConfig = {MIN_SEND_AMOUNT: 1, MAX_SEND_AMOUNT: 200},
  ) =>
  (amount: string) =>
    SendMoneyValidationSchema({transferLimits, parentBalance}).validateSync({amount})
const toParent = (balance: number) => (amount: string) =>
  SendMoneyToParentInputCardValidationSchema(balance, 200).validateSync({amount})

const FUNDING_CONFIG = {
  MINIMUM_WITHDRAWAL_AMOUNT: 1,
  WITHDRAW_DAILY_MONETARY_TRANSFER_LIMIT: 100,
} as FundingLimitsConfig
const withdrawal = (maxWithdrawalLimit: string) => (withdrawalAmount: string) =>
  RequestWithdrawalCardValidation({
    FUNDING_CONFIG,
    withdrawalLimits: {maxWithdrawalLimit, unspentCredits: null},
  }).validateSync({withdrawalAmount})

test.each([
  ['to a child', toChild(500), '$200.00', '$200.01', 'Amount exceeds your limit of $200.00 per transfer.'],
  ['to a child', toChild(50), '$50.00', '$50.01', 'Amount cannot exceed available funds of $50.00.'],
  ['to a child', toChild(500), '$1.00', '$0.99', 'Amount cannot be less than $1.00.'],
  ['without bounds', toChild(500, {}), '$0.01', '$0.00', 'Amount cannot be less than $0.01.'],
  [
    'without bounds',
    toChild(500, {}),
    '$500.00',
    '$500.01',
    'Amount cannot exceed available funds of $500.00.',
  ],
  ['to the parent', toParent(500), '$200.00', '$200.01', "You can't send more than $200.00 per day."],
  [
    'to the bank',
    withdrawal('500.00'),
    '$100.00',
    '$100.01',
    'This amount exceeds the daily limit of $100.00.',
  ],
  ['to the bank', withdrawal('50.00'), '$50.00', '$50.01', 'Amount cannot exceed available funds of $50.00.'],
])('%s %p may go, and beyond it is told why not', (_to, check, most, tooFar, message) => {
  expect(() => check(most)).not.toThrow()
  expect(() => check(tooFar)).toThrow(message)
})
