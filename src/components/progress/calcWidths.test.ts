/*
 * Checks the segment widths on a bar of 300 pixels and the rule for showing an amount.
 */
import Decimal from 'decimal.js'
import {calcWidths, hasRoomFor} from './calcWidths'

const chart = (amounts: number[], hidden = -1) => {
  const entries = amounts.map((amount, index) => ({
    amount: new Decimal(amount),
    label: '',
    isLegendHidden: index === hidden,
  }))
  const {itemWidths} = calcWidths(entries, Decimal.sum(0, ...amounts), 300)
  return itemWidths.map((width) => Number(width.toFixed(2)))
}

// The hidden 60 stays in the total: 10 of 100 gets 32 + 0.1 × 242.87 = 56.29.
test.each([
  [[25, 75], -1, [92.72, 223.28]],
  [[10, 30, 60], 2, [56.29, 113.99, 0]],
  [[0, 40], -1, [0, 300]],
  [[0, 0], -1, [0, 0]],
])('amounts %p with %p hidden are %p wide', (amounts, hidden, widths) =>
  expect(chart(amounts, hidden)).toEqual(widths),
)

// '$251.25' needs 6 × 7.2 + 3.2 = 46.4 pixels.
test.each([
  ['$3.50', 40, true],
  ['$251.25', 42, false],
  ['$1,250.75', 60, true],
])('%s in %p pixels is shown: %p', (amount, width, isShown) =>
  expect(hasRoomFor(amount, width)).toBe(isShown),
)
