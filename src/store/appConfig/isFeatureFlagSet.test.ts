/*
 * Pairs flag values with application versions. `'false'` is no version range, so it counts by its
 * truth, as set; `'5'` is a range that 5.9.1 fits, whereas `'5.2.0'` fits only that version.
 */
import {isFeatureFlagSet} from './isFeatureFlagSet'

test.each([
  [true, '5.2.0', true],
  [false, '5.2.0', false],
  [0, '5.2.0', false],
  [undefined, '5.2.0', false],
  ['true', '5.2.0', true],
  ['false', '5.2.0', true],
  ['2021-06-05', '5.2.0', true],
  ['>=5.2.0', '5.2.0', true],
  ['>=5.2.0', '5.1.9', false],
  ['5.2.0', '5.2.1', false],
  ['5', '5.9.1', true],
  ['4.x || ~5.2', '5.2.7', true],
  ['', '5.2.0', true],
  ['>=5.0.0', 'unknown', false],
])('%p on version %s is %p', (value, version, isSet) =>
  expect(isFeatureFlagSet({PLAY_FEATURE: value}, 'PLAY_FEATURE', version)).toBe(isSet),
)
