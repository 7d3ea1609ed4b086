import {act, renderHook} from '@testing-library/react-native'
import {RequestFailure} from '../http/RequestFailure'
import {storeAfter, storeWrapper} from '../testing/renderWithStore'
import type {Outcome} from './serverAction'
import {useLoadOnOpen} from './useLoadOnOpen'

const ending = (failure: unknown): Outcome => ({ok: false, error: failure, failure})
const answer: Outcome = {ok: true, value: undefined}
const lost = ending(new TypeError('Network request failed'))
const refused = ending(new RequestFailure('Forbidden', {status: 403, data: {}}))

/** Each letter is one attempt: w(aiting), m(issing), l(ost), t(here). */
const play = async (outcomes: Outcome[], seconds: number[]) => {
  jest.useFakeTimers()
  const load = jest.fn(() => async () => outcomes.shift() ?? answer)
  const {result} = renderHook(() => useLoadOnOpen('the family', load), {wrapper: storeWrapper(storeAfter())})
  const seen = []
  for (const time of [0, ...seconds]) {
    await act(() => jest.advanceTimersByTimeAsync(time * 1000 + 50))
    const {isMissing, isLost} = result.current
    seen.push(`${load.mock.calls.length} ${isLost ? 'lost' : isMissing ? 'missing' : 'there'}`)
  }
  return {seen, reload: result.current.reload, result}
}

test.each([
  ['an answer is the end', [answer], [600], ['1 there', '1 there']],
  [
    'what fails is asked for again',
    [lost, refused],
    [1, 2, 600],
    ['1 missing', '2 missing', '3 there', '3 there'],
  ],
  [
    'a bad line is lost after a while, and still asked now and then',
    [lost, lost, lost, lost, lost],
    [1, 2, 4, 60, 60, 600],
    ['1 missing', '2 missing', '3 missing', '4 lost', '5 lost', '6 there', '6 there'],
  ],
  [
    'a refusal is lost after a while, and left to people',
    [refused, refused, refused, refused],
    [1, 2, 4, 600],
    ['1 missing', '2 missing', '3 missing', '4 lost', '4 lost'],
  ],
])('%s', async (_, outcomes, seconds, states) => {
  expect((await play(outcomes, seconds)).seen).toEqual(states)
})

test('a new try that fails leaves it lost, and an answer ends that', async () => {
  const {result} = await play([refused, refused, refused, refused, refused], [1, 2, 4])
  await act(async () => void (await result.current.reload()))
  expect(result.current.isLost).toBe(true)
  await act(async () => void (await result.current.reload()))
  expect(result.current).toMatchObject({isLost: false, isMissing: false})
})
