/*
 * Checks both selectors at their edges, with the clock held at `now`.
 */
import {isFreeForLife, isPaying} from './selectors'
import type {PricingType} from './types'

const now = new Date('2026-03-14T12:00:00.000Z')

beforeEach(() => jest.useFakeTimers({now}))
afterEach(() => jest.useRealTimers())

// One millisecond before `now` the trial has ended; at `now` itself it hasn't, because the
// comparison is strict. A missing or unreadable date counts as not paying.
test.each([
  [new Date(now.getTime() - 1).toISOString(), true],
  [now.toISOString(), false],
  [undefined, false],
  ['soon', false],
])('whose trial ends at %s is paying: %s', (trialEndsAt, expected) => {
  expect(isPaying([{pricing: {pricingType: 'OFI', price: 4.99}, trialEndsAt}])).toBe(expected)
})

test('only the first subscription counts', () => {
  const entry = (pricingType: PricingType) => ({pricing: {pricingType, price: 0}, trialEndsAt: '2026-01-01'})
  expect(isFreeForLife([entry('TAVO_OR_STUDENT_BANKING'), entry('OFI')])).toBe(true)
  expect(isFreeForLife([entry('OFI'), entry('GRANDFATHERED')])).toBe(false)
  expect([isFreeForLife([]), isFreeForLife([{pricing: null}]), isPaying([])]).toEqual([false, false, false])
})
