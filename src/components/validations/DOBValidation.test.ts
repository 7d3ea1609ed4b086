/*
 * Checks both ends of the age range, with one end or both left out, and at awkward moments of the
 * local calendar.
 */
import {DOBValidation} from './DOBValidation'

const passes = (born: Date) => DOBValidation(6, 18, 'No').isValidSync(born)

test('an age that the configuration leaves out binds nobody', () => {
  // Born on 1 January, they have had this year's birthday on whatever day the test runs.
  const ages = [5, 40].map((age) => new Date(new Date().getFullYear() - age, 0, 1))
  const check = (min?: number, max?: number) =>
    ages.map((born) => DOBValidation(min, max, 'No').isValidSync(born))
  expect([check(6), check(undefined, 18), check()]).toEqual([
    [false, true],
    [true, false],
    [true, true],
  ])
})

test.each(['2026-03-08T23:59:00', '2026-11-01T00:30:00', '2026-12-22T12:00:00'])(
  'ages count in local days at %s',
  (now) => {
    jest.useFakeTimers({now: new Date(now)})
    const today = new Date()
    const born = (years: number, days: number) =>
      new Date(today.getFullYear() - years, today.getMonth(), today.getDate() + days, 12)
    // Six today passes and six tomorrow fails; nineteen tomorrow is still eighteen and passes,
    // nineteen today fails.
    expect([born(6, 0), born(6, 1), born(19, 1), born(19, 0)].map(passes)).toEqual([true, false, true, false])
    jest.useRealTimers()
  },
)
