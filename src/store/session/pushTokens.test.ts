/*
 * Checks that a push token read gives null after three seconds when the service never answers.
 */
import {push} from '@/platform/push'
import {getAPNSToken} from './pushTokens'

test('a push service that never answers holds up no sign-in', async () => {
  jest.useFakeTimers()
  jest.spyOn(push, 'getApnsToken').mockReturnValue(new Promise(() => {}))
  const token = getAPNSToken()
  await jest.advanceTimersByTimeAsync(3000)
  expect(await token).toBeNull()
})
