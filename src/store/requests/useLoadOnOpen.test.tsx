/*
 * Plays scripted outcomes to the hook on a fake clock and checks how often it asked and what
 * `placeOf` makes of its stage. Each load takes the next outcome off the list; once the list is
 * empty, every further load succeeds.
 */
import {act, renderHook} from '@testing-library/react-native'
import {RequestFailure} from '../http/RequestFailure'
import {storeAfter, storeWrapper} from '../testing/renderWithStore'
import type {Outcome} from './serverAction'
import {placeOf, useLoadOnOpen} from './useLoadOnOpen'

const ending = (failure: unknown): Outcome => ({ok: false, error: failure, failure})
const answer: Outcome = {ok: true, value: undefined}
const lost = ending(new TypeError('Network request failed'))
const refused = ending(new RequestFailure('Forbidden', {status: 403, data: {}}))

const open = (outcomes: (Outcome | 'silence')[]) => {
  jest.useFakeTimers()
  const load = jest.fn(() => async () => {
    // Silence ends as a failure after 60 seconds, long after the hook's patience of 17 has run
    // out.
    const outcome = outcomes.shift() ?? answer
    if (outcome !== 'silence') return outcome
    await new Promise((resolve) => setTimeout(resolve, 60_000))
    return lost
  })
  const {result} = renderHook(() => useLoadOnOpen('the family', load), {wrapper: storeWrapper(storeAfter())})
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  return {load, result, pass}
}

// `after` counts seconds from the step before. Six refusals put the attempts at about 0, 1, 3, 7,
// 15, 75 and 135 seconds, so the steps at 14, 20, 80 and 140 see 4, 5, 6 and 7 calls.
test.each<[string, (Outcome | 'silence')[], [after: number, calls: number, place: string][]]>([
  [
    'an answer is the end',
    [answer],
    [
      [1, 1, 'known'],
      [600, 1, 'known'],
    ],
  ],
  [
    'what fails is asked for again',
    [lost, refused],
    [
      [0.5, 1, 'grey'],
      [1, 2, 'grey'],
      [2, 3, 'known'],
    ],
  ],
  [
    'a refusal is asked for again, too, also by a place that offers to try again',
    Array(6).fill(refused),
    [
      [14, 4, 'grey'],
      [6, 5, 'lost'],
      [60, 6, 'lost'],
      [60, 7, 'known'],
    ],
  ],
  [
    'silence is soon called so',
    ['silence'],
    [
      [14, 1, 'grey'],
      [6, 1, 'lost'],
      [42, 2, 'known'],
    ],
  ],
])('%s', async (_, outcomes, steps) => {
  const {load, result, pass} = open(outcomes)
  const seen = []
  for (const [after] of steps) {
    await pass(after)
    seen.push([after, load.mock.calls.length, placeOf(result.current)])
  }
  expect(seen).toEqual(steps)
})

test('what the store holds stays, whatever becomes of a new reading', async () => {
  const {result, pass} = open(['silence'])
  expect(placeOf(result.current, true)).toBe('known')
  await pass(30)
  expect(placeOf(result.current, true)).toBe('known')
})

test('whoever tries again waits no longer for silence, and an answer fills the place', async () => {
  const {result, pass} = open(['silence', 'silence'])
  await pass(20)
  const end = jest.fn()
  // The second silence would last 60 seconds, but `reload` races it against the patience and so
  // ends within the next 20. The stage stays late until the third call, which finds the list empty
  // and succeeds.
  act(() => void result.current.reload().then(end))
  await pass(20)
  expect(end).toHaveBeenCalled()
  expect(placeOf(result.current)).toBe('lost')
  await act(async () => void (await result.current.reload()))
  expect(placeOf(result.current)).toBe('known')
})
