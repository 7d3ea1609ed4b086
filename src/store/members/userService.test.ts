/*
 * Runs the user calls against a replaced fetch and checks how a status becomes true, false or an
 * error.
 */
import {addUserToWaitlist, resendUserActivationEmail, validateParentOnboarding} from './userService'

/**
 * Builds a new Response on each call, because a body can be read only once.
 */
const answer = (status: number, body: object = {}) => {
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(body), {status}))
}

// Each row's other status is the one that the other call takes for done.
test.each([
  [() => resendUserActivationEmail('a@b.example'), 201, 200],
  [addUserToWaitlist, 200, 201],
])('only one status means done', async (call, done, other) => {
  answer(done)
  expect(await call()).toBe(true)
  answer(other)
  expect(await call()).toBe(false)
})

test('whoever is refused the question with 403 may go on; other failures don’t count as a yes', async () => {
  answer(200, {allowed: false})
  expect(await validateParentOnboarding()).toBe(false)
  answer(403)
  expect(await validateParentOnboarding()).toBe(true)
  answer(500)
  await expect(validateParentOnboarding()).rejects.toThrow()
})
