/*
 * Sets how much a family may move, hold and try, as one record of numbers that the domains compare
 * against.
 */
import type {Cents} from './money'

/** What a family may do in a day and in a month. Money in cents, the rest are counts. */
export interface Limits {
  parentBalance: Cents
  childBalance: Cents
  dailyTransfers: number
  dailyTransferred: Cents
  monthlyTransfers: number
  monthlyTransferred: Cents
  dailyLoads: number
  dailyLoaded: Cents
  monthlyLoads: number
  monthlyLoaded: Cents
  dailyWithdrawals: number
  dailyWithdrawn: Cents
  monthlyWithdrawals: number
  monthlyWithdrawn: Cents
  pendingMoneyRequests: number
  savedMoneyRequests: number
  children: number
  wrongPasswords: number
  wrongPasscodes: number
  passcodeResends: number
}

/**
 * The last group of an amount is its cents: 5_000_00 is 500,000 cents, or $5,000.00. This is one
 * shared object, so changing it in place would reach everybody who holds it.
 */
export const defaultLimits: Limits = {
  parentBalance: 5_000_00,
  childBalance: 1_000_00,
  dailyTransfers: 20,
  dailyTransferred: 1_000_00,
  monthlyTransfers: 200,
  monthlyTransferred: 5_000_00,
  dailyLoads: 5,
  dailyLoaded: 1_000_00,
  monthlyLoads: 30,
  monthlyLoaded: 5_000_00,
  dailyWithdrawals: 5,
  dailyWithdrawn: 500_00,
  monthlyWithdrawals: 30,
  monthlyWithdrawn: 3_000_00,
  pendingMoneyRequests: 1,
  savedMoneyRequests: 5,
  children: 10,
  wrongPasswords: 4,
  wrongPasscodes: 5,
  passcodeResends: 3,
}
