/*
 * Pins down how money, ages, phone numbers, names and dates read, mostly as tables of input and
 * expected text. The money cases also compare the output with the platform's own formatter, and
 * the date cases depend on the locale that the dates module sets on import.
 */
import Decimal from 'decimal.js'
import {formatAges} from './ages'
import {dateFormats, formatDate, moment} from './dates'
import {currencyStringToNumber, formatAmountToCurrency, formatSum} from './money'
import {nickNameOrFirstName, toPossessiveNoun} from './names'
import {formatPhoneNumber} from './phone'

// Halves round away from zero, as 2.5 to $3 and -2.5 to -$3, and an amount that rounds to zero
// loses its minus. The long text has more digits than a number can hold exactly, and 1.005 must
// round as written although its binary value lies slightly below.
test.each([
  [1234.5, {}, '$1,234.50'],
  [undefined, {}, '$0.00'],
  [null, {}, '$0.00'],
  ['', {}, '$0.00'],
  [-5, {}, '-$5.00'],
  [-0.001, {}, '$0.00'],
  ['$1,000.00', {}, '$1,000.00'],
  ['123456789012345678.55', {}, '$123,456,789,012,345,678.55'],
  [1000, {integersOnly: true}, '$1,000'],
  [2.5, {integersOnly: true}, '$3'],
  [-2.5, {integersOnly: true}, '-$3'],
  [0.125, {}, '$0.13'],
  [1.005, {}, '$1.01'],
  [12, {showSymbol: false}, '12.00'],
])('%p with %p reads %s', (amount, options, text) => {
  expect(formatAmountToCurrency(amount, options)).toBe(text)
})

test.each([
  [6, 18, 'between 6 and 18 years old'],
  [6, undefined, 'aged 6 or older'],
  [undefined, 18, 'aged 18 or younger'],
  [undefined, undefined, ''],
])('ages from %p to %p read %p', (min, max, text) => expect(formatAges(min, max)).toBe(text))

test('money reads as the platform writes Canadian English, and is written without it', () => {
  const platform = (currency: string) =>
    new Intl.NumberFormat('en-CA', {style: 'currency', currency, minimumFractionDigits: 2}).format(
      -9876543.21,
    )
  const currencies = ['CAD', 'USD', 'EUR', 'GBP', 'CHF']
  // Worked out before Intl is taken away, because the platform's formatter needs it.
  const expected = currencies.map(platform)

  const phoneEngine = jest.replaceProperty(globalThis, 'Intl', undefined as never)
  const written = currencies.map((currencyCode) => formatAmountToCurrency(-9876543.21, {currencyCode}))
  // Put back before the comparison, so that a failing one doesn't leave later tests without Intl.
  phoneEngine.restore()
  expect(written).toEqual(expected)
})

test('an exact decimal is refused when the program is built', () => {
  const balance = new Decimal('12.50')
  // @ts-expect-error it would read as nothing
  expect(formatAmountToCurrency(balance)).toBe('$0.00')
  // The text form is the way to pass an exact decimal.
  expect(formatAmountToCurrency(balance.toFixed())).toBe('$12.50')
})

test.each([
  ['-$5.00', -5],
  ['$1,234.56', 1234.56],
  ['12,50', NaN],
  ['1-2', NaN],
  ['1.2.3', NaN],
  ['.5', 0.5],
  ['', NaN],
  ['-', NaN],
  [undefined, 0],
])('the amount in %p is %p', (text, amount) => {
  // toBe compares with Object.is, so an expected NaN matches NaN.
  expect(currencyStringToNumber(text)).toBe(amount)
})

// Unlike formatAmountToCurrency, this takes a Decimal and gives an empty text for null or
// unreadable input, where the other shows $0.00.
test.each([
  ['1,234.56', '$1,234.56'],
  [new Decimal('-5'), '-$5.00'],
  [0, '$0.00'],
  ['', ''],
  ['12,50', ''],
  [null, ''],
])('the sum %p of a record reads %p', (sum, text) => expect(formatSum(sum)).toBe(text))

// A leading 1 is dropped as the country code, and digits after the tenth are cut off. Shorter
// input is formatted as far as it goes; the bracket closes at the third digit.
test.each([
  ['4165550123', '(416) 555-0123'],
  ['41655501239', '(416) 555-0123'],
  ['+1 416 555 0123', '(416) 555-0123'],
  ['41655', '(416) 55'],
  ['416', '(416)'],
  ['41', '(41'],
  ['abc', undefined],
  ['', ''],
  [undefined, undefined],
])('the phone number %p shows as %p', (typed, shown) => {
  expect(formatPhoneNumber(typed)).toBe(shown)
})

test('names', () => {
  // A nickname of blanks alone counts as none.
  expect(nickNameOrFirstName({nickName: ' ', firstName: 'Ava'})).toBe('Ava')
  expect(['James', 'Ava', ''].map(toPossessiveNoun)).toEqual(["James'", "Ava's", "'s"])
})

test('weeks start on Saturday, and near days have names', () => {
  // 3 March 2021 is a Wednesday, so its week began on Saturday, 27 February.
  expect(formatDate(moment('2021-03-03').startOf('week'), dateFormats.LONG_YEAR_MONTH_DAY)).toBe('2021-02-27')
  const today = moment('2021-03-05T12:00')
  const named = ['2021-03-05', '2021-03-04', '2021-03-06', '2021-03-03', '2021-03-08', '2021-02-25']
  // Seen from Friday, 5 March: Wednesday, two days back, is "Last Wednesday", Monday, three days
  // ahead, is just "Monday", and 25 February, eight days back, is too far for a weekday and reads
  // as a date.
  expect(named.map((day) => moment(day).calendar(today))).toEqual([
    'Today',
    'Yesterday',
    'Tomorrow',
    'Last Wednesday',
    'Monday',
    'February 25',
  ])
})
