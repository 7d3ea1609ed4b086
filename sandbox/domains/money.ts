import {refuse} from './Refusal'

/** Money is counted in whole cents. */
export type Cents = number

/** Reads "$1,234.5" or a number; an amount with parts of a cent is refused. */
export const toCents = (amount: unknown): Cents => {
  const match = /^(-?)(\d+)(?:\.(\d{0,2})0*)?$/.exec(String(amount).replace(/[$,\s]/g, ''))
  if (!match) return refuse({type: 'INVALID_AMOUNT', message: 'This is not an amount of money.'})
  const [, sign, dollars, cents = ''] = match
  return Number(`${sign}${dollars}${cents.padEnd(2, '0')}`)
}

export const toMoney = (cents: Cents): string => (cents / 100).toFixed(2)
