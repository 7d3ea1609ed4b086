/*
 * Shows a parent's bank accounts and moves money from them to the wallet. The bank functions first
 * require a parent with a bank sign-in for funding. loadFromBank then finds the account, checks
 * the limits, changes the bank side and posts the deposit, in that order, so a refusal by a limit
 * leaves both sides as they were.
 */
import type {World} from '../worlds/World'
import {requireBankSignIn} from './bankSignIn'
import {cardOf} from './cards'
import type {Input} from './input'
import {requireParent, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {refuse} from './Refusal'
import {post, usage} from './transactions'

/** An account that the parent holds at the bank. */
export interface BankAccount {
  acctType: 'DDA' | 'VSA'
  acctDDASubType?: string
  acctCCBrandType?: string
  maskedAccountId: string
  acctCur: string
  balance: Cents
  available: Cents
}

/**
 * A function and not a constant, because loadFromBank changes these records in place and worlds
 * would otherwise share balances.
 */
export const defaultBankAccounts = (): BankAccount[] => [
  {
    acctType: 'DDA',
    acctDDASubType: 'Chequing',
    maskedAccountId: '****4821',
    acctCur: 'CAD',
    balance: 1_834_27,
    available: 2_334_27,
  },
  {
    acctType: 'VSA',
    acctCCBrandType: 'Infinite',
    maskedAccountId: '****9036',
    acctCur: 'CAD',
    balance: 412_60,
    available: 4_587_40,
  },
]

export const validateFundingAccount = (world: World, caller: Member) => {
  requireBankSignIn(world, requireParent(caller), 'funding')
  return {redirectDeepLink: 'addfunds'}
}

export const bankAccounts = (world: World, caller: Member) => {
  requireBankSignIn(world, requireParent(caller), 'funding')
  return {
    accounts: world.bankAccounts.map(({balance, available, ...account}) => ({
      ...account,
      acctBalance: toMoney(balance),
      acctAvailableBalance: toMoney(available),
    })),
  }
}

/** Shared by every way of loading the wallet. */
export const requireLoadAllowed = (world: World, parent: Member, amount: Cents) => {
  const {limits} = world
  const {balance} = cardOf(world, parent)
  const {day, month} = usage(world, parent, 'DEPOSIT', 1)
  // A broken limit ends the whole check, since refuse throws. The order of the calls below
  // therefore decides which limit is reported when several are broken.
  const check = (type: string, isBroken: boolean, limit: string | number, loaded: Cents) => {
    if (!isBroken) return
    refuse({
      type,
      limit,
      amountRequested: toMoney(amount),
      amountLoaded: toMoney(loaded),
      currentBalance: toMoney(balance),
    })
  }
  // Counts use >= because this load would be one more: with a limit of 5, five earlier loads
  // already block the next.
  check('DAILY_TRANSACTION_LIMIT', day.count >= limits.dailyLoads, limits.dailyLoads, day.total)
  check('MONTHLY_TRANSACTION_LIMIT', month.count >= limits.monthlyLoads, limits.monthlyLoads, month.total)
  const {dailyLoaded, monthlyLoaded, parentBalance} = limits
  // Amounts may reach the limit exactly: with 900.00 loaded and a limit of 1,000.00, another
  // 100.00 passes and 100.01 does not.
  check('DAILY_MONETARY_LIMIT', day.total + amount > dailyLoaded, toMoney(dailyLoaded), day.total)
  check('MONTHLY_MONETARY_LIMIT', month.total + amount > monthlyLoaded, toMoney(monthlyLoaded), month.total)
  check('PARENT_CARD_MAX_BALANCE', balance + amount > parentBalance, toMoney(parentBalance), day.total)
}

export const loadFromBank = (world: World, caller: Member, input: Input) => {
  const parent = requireParent(caller)
  requireBankSignIn(world, parent, 'funding')
  const amount = toCents(input.amount)
  const {maskedAccountId} = (input.vqlAccount ?? {}) as Partial<BankAccount>
  const account = world.bankAccounts.find((each) => each.maskedAccountId === maskedAccountId)
  if (!account || amount <= 0 || amount > account.available) return refuse({type: 'OTHER'})
  requireLoadAllowed(world, parent, amount)
  // A VSA balance is money owed, so it grows: 50.00 turns 412.60 into 462.60, while a DDA balance
  // of 1,834.27 falls to 1,784.27. What is available falls for both.
  account.balance += account.acctType === 'VSA' ? amount : -amount
  account.available -= amount
  // Has to be read before the deposit is posted, or the answer would give the new balance twice.
  const oldBalance = toMoney(cardOf(world, parent).balance)
  post(world, parent, 'DEPOSIT', amount, `Added from ${maskedAccountId}`)
  return {newBalance: toMoney(cardOf(world, parent).balance), oldBalance, feeAmount: '0.00'}
}
