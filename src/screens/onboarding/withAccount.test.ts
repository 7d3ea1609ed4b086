/*
 * Runs withAccount on a failed outcome under fake timers and checks that the caller is told once
 * within ten seconds, whether the question is answered, rejected or never settled.
 */
import {withAccount} from './withAccount'

test.each([
  ['has an account all the same', async () => true, true],
  ['has none', async () => false, false],
  ['can’t be asked about', () => Promise.reject(new Error('No answer arrived')), false],
  ['is on a dead line', () => new Promise<boolean>(() => {}), false],
])('whoever %s reads within ten seconds that the sign-up has failed', async (_, isThere, hasAccount) => {
  jest.useFakeTimers()
  const tell = jest.fn()
  void withAccount({ok: false, error: undefined, failure: undefined}, isThere).then(tell)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(tell.mock.calls).toMatchObject([[{ok: false, error: {hasAccount}}]])
})
