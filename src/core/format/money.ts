import Decimal from 'decimal.js'

/** An exact decimal goes in as its text (`toFixed()`); its own type is refused, since it would read as nothing. */
export type Amount = number | string | null | undefined

type Options = {showSymbol?: boolean; integersOnly?: boolean; currencyCode?: string}

// How Canadian English writes them; any other currency stands with its code.
const symbols: Record<string, string> = {CAD: '$', USD: 'US$', EUR: '€', GBP: '£'}

const leadingNumber = (text: string) =>
  text.replace(/[^0-9.-]/g, '').match(/^-?(\d+\.?\d*|\.\d+)/)?.[0] ?? NaN

const AMOUNT = /^-?\$?-?(\d+|\d{1,3}(,\d{3})+)?(\.\d*)?$/

/** Any other text is not-a-number, which fails every rule: "12-5" must not be checked as 12 and then sent as it stands. */
const readAmount = (text: string) => (AMOUNT.test(text) ? leadingNumber(text) : NaN)

/** The number that an amount's text stands for. */
export const currencyStringToNumber = (text: string | undefined = '0.00') => {
  if (typeof text !== 'string') return 0
  return Number(readAmount(text))
}

/** Nothing for what isn't a sum of money. */
export const readSum = (sum?: Decimal.Value | null) => {
  try {
    const decimal = new Decimal((typeof sum === 'string' ? readAmount(sum) : sum) ?? NaN)
    return decimal.isFinite() ? decimal : undefined
  } catch {
    return undefined
  }
}

const toDecimal = (amount: Amount) => {
  const value = typeof amount === 'string' ? leadingNumber(amount) : amount
  const decimal = new Decimal(typeof value === 'string' || typeof value === 'number' ? value : 0)
  return decimal.isFinite() ? decimal : new Decimal(0)
}

/**
 * Money as Canadians read it: "$1,234.50", "-$5.00". Written without the platform's number
 * formatting, whose symbols and rounding differ between the script engines of phones.
 */
export const formatAmountToCurrency = (amount?: Amount, options: Options = {}) => {
  const {showSymbol = true, integersOnly = false, currencyCode = 'CAD'} = options
  const places = integersOnly ? 0 : 2
  const rounded = toDecimal(amount).toDecimalPlaces(places, Decimal.ROUND_HALF_UP)
  const [whole, fraction] = rounded.abs().toFixed(places).split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  const sign = rounded.isNegative() && !rounded.isZero() ? '-' : ''
  const symbol = showSymbol ? (symbols[currencyCode] ?? `${currencyCode}\u00a0`) : ''
  return sign + symbol + grouped + (fraction ? `.${fraction}` : '')
}

/** A sum that the back end tells of. One that can't be read is left out: "$0.00" would be untrue. */
export const formatSum = (sum?: Decimal.Value | null) => {
  const decimal = readSum(sum)
  return decimal ? formatAmountToCurrency(decimal.toFixed()) : ''
}
