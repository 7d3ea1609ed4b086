/*
 * Runs changeOnce under fake timers, so that the longest wait passes at once. It checks what the
 * caller is told when the answer comes late, and when a gateway gives up but the change is found
 * by looking.
 */
import {RequestFailure} from '../http/RequestFailure'
import {countDoubts} from '../requests/stale'
import {storeAfter} from '../testing/renderWithStore'
import {changeOnce, LONGEST_CHANGE, nobodyToAsk} from './changeOnce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['can simply be done again has failed, and is read again once it was done after all', undefined, false, 1],
  ['does harm when it is done twice is waited for', nobodyToAsk, true, 0],
])('what %s', async (_, customer, isDone, readings) => {
  const before = countDoubts(['card'])
  // Does nothing until send puts the promise's resolver here; calling it then is the late answer.
  let answer = () => {}
  const send = () => new Promise<void>((done) => (answer = done))
  const change = {name: 'it', look: async () => undefined, parts: ['card' as const], customer}
  const end = storeAfter()
    .dispatch(changeOnce<void>(change, send))
    .then(
      () => true,
      () => false,
    )
  // The time has to run out before the answer comes, otherwise nothing would be late.
  await jest.advanceTimersByTimeAsync(LONGEST_CHANGE)
  answer()
  expect(await end).toBe(isDone)
  // Lets waiting promise callbacks run before the doubts are counted.
  await jest.advanceTimersByTimeAsync(0)
  expect(countDoubts(['card'])).toBe(before + readings)
})

test('what is done some seconds after a gateway has given up is found', async () => {
  // The first two looks find nothing; the third and later ones find the value.
  const look = jest.fn<Promise<{value: string} | undefined>, []>(async () => ({value: 'done'}))
  look.mockResolvedValueOnce(undefined).mockResolvedValueOnce(undefined)
  const send = () => Promise.reject(new RequestFailure('Given up', {status: 504, data: undefined}))
  const end = storeAfter().dispatch(changeOnce<string>({name: 'it', look}, send))
  await jest.advanceTimersByTimeAsync(LONGEST_CHANGE)
  expect(await end).toBe('done')
})
