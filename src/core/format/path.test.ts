/*
 * Checks that an inserted value can neither add a segment to a path nor climb out of its own.
 */
import {path} from './path'

// Encoding leaves dots alone, so "../logout" is held in place by its slash turning into %2F.
test.each([
  ['m-1', '/users/m-1/transactions'],
  ['abc.jpg', '/users/abc.jpg/transactions'],
  ['a/b?c#d', '/users/a%2Fb%3Fc%23d/transactions'],
  ['../logout', '/users/..%2Flogout/transactions'],
])('%p stays one segment', (id, whole) => expect(path`/users/${id}/transactions`).toBe(whole))

// Encoding would pass "." and ".." unchanged, so these have to throw instead.
test.each(['', '.', '..', undefined])('%p is refused', (id) =>
  expect(() => path`/users/${id as string}/transactions`).toThrow(),
)
