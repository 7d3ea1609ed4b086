/*
 * Pins both sides of each threshold, 2 and 3, 6 and 7, 15 and 16, and that a missing count reads
 * as 0.
 */
import {hasReferredMost, tierTextOf} from './tiers'

test.each([
  [undefined, 'tier1Details', false],
  [2, 'tier1Details', false],
  [3, 'tier2Details', false],
  [6, 'tier2Details', false],
  [7, 'tier3Details', false],
  [15, 'tier3Details', false],
  [16, 'maximumReferrls', true],
  [40, 'maximumReferrls', true],
])('who has referred %s reads %s', (referred, text, isMost) => {
  expect(tierTextOf(referred)).toBe(`referSeeDetails.${text}`)
  expect(hasReferredMost(referred)).toBe(isMost)
})
