/*
 * Pins down how typed text is shaped, then that the shaped text reads as the right number, or as
 * NaN where the sum is unclear.
 */
import {currencyStringToNumber} from '@/core/format/money'
import {formatCurrencyAmount} from './formatCurrencyAmount'

test.each([
  ['7', '$7'],
  ['.', '$0.'],
  [',', '$0.'],
  ['$1,5', '$1.5'],
  ['$1.555', '$1.55'],
  ['$05', '$0'],
  ['$0,', '$0.'],
  ['$0.5', '$0.5'],
  ['.75', '$.75'],
  ['$1.5.', '$1.5.'],
  ['500.00', '$500.00'],
  ['', ''],
  ['$', ''],
])('%p is written %p', (typed, written) => expect(formatCurrencyAmount(typed)).toBe(written))

// "12,50" becomes "$12.50" and so 12.5, while "1.250,00" keeps both its points and is refused.
test.each([
  ['$1,250.00', 1250],
  ['1,250', 1250],
  ['1,250,000.5', 1250000.5],
  ['1 250,00 $', 1250],
  ['12,50', 12.5],
  [' 50 ', 50],
  ['1.250,00', NaN],
  ['12-5', NaN],
  ['about 20', NaN],
  ['$1.5.', NaN],
])('%p pasted into a money field is the amount %p', (pasted, amount) =>
  expect(currencyStringToNumber(formatCurrencyAmount(pasted))).toBe(amount),
)
