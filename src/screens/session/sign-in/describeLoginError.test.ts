/*
 * Pins down which kind of login error comes from the status and message in a failure's body, and
 * that no failure gives none.
 */
import {describeLoginError} from './describeLoginError'

// A message counts only beside a 403: LOCKED_UNKNOWN under a 500 stays 'unknown'.
test.each([
  [{statusCode: 403, message: 'LOCKED_UNKNOWN'}, 'locked'],
  [{statusCode: 403, message: 'OTP_UNKNOWN_ERROR'}, 'tooManyPasscodes'],
  [{statusCode: 403, message: 'anything else'}, 'refused'],
  [{statusCode: 403}, 'refused'],
  [{statusCode: 500, message: 'LOCKED_UNKNOWN'}, 'unknown'],
  [new Error('No answer came'), 'unknown'],
  [undefined, 'unknown'],
])('a sign-in that failed with %p is %s', (error, expected) => {
  expect(describeLoginError({type: 'CURRENT_USER/LOGIN_USER_ERROR', error})).toBe(expected)
})

test('nothing has failed yet', () => {
  expect(describeLoginError(undefined)).toBeUndefined()
})
