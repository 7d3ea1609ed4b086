/*
 * Checks both version comparisons against tables of examples.
 */
import {compareVersion, versionIsOutdated} from './versions'

// 5.9.0 against 5.10.0 proves that parts compare as numbers, not as text.
test.each([
  ['5.1.9', '5.2.0', true],
  ['5.2.0', '5.1.9', false],
  ['5.2.0', '5.2.0', false],
  ['5.9.0', '5.10.0', true],
  ['6.0.0', '5.9.9', false],
  ['5.2', '5.2.1', false],
])('installed %s, published %s: older is %s', (installed, published, isOlder) => {
  expect(compareVersion(installed, published)).toBe(isOlder)
})

// The rows hold for a configured minimum of 5.0.0.
test.each([
  ['4.9.9', true],
  ['5.0.0-beta.1', true],
  ['5.0.0', false],
  ['not a version', false],
])('version %s is shut out: %s', (installed, isOutdated) => {
  expect(versionIsOutdated(installed)).toBe(isOutdated)
})
