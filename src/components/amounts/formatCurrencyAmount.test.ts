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
