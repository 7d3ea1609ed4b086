/*
 * Plays lists of actions through the reducer and compares who is left in loading and in errored.
 * The cases cover pairing by request id, the fallback to type and member, and clearing.
 */
import {requestClearErrorAction} from './actions'
import {defaultRequestsState, requests} from './reducer'
import type {RequestAction} from './types'

const play = (...actions: RequestAction[]) => {
  const {loading, errored} = actions.reduce(requests, defaultRequestsState)
  // Entries are named by request id, else by member, else 'none', which keeps the expected lists
  // short.
  const names = (list: RequestAction[]) =>
    list.map(({requestId, memberId}) => requestId ?? memberId ?? 'none')
  return {loading: names(loading), errored: names(errored)}
}
const lock = (phase: string, ids: Partial<RequestAction> = {}) => ({type: `CARDS/LOCK_${phase}`, ...ids})

test.each([
  [
    'each call ends its own entry',
    [lock('START', {requestId: 'a'}), lock('START', {requestId: 'b'}), lock('SUCCESS', {requestId: 'a'})],
    ['b'],
    [],
  ],
  ['without ids the first to end removes both', [lock('START'), lock('START'), lock('SUCCESS')], [], []],
  [
    'a start clears the same member’s failures only',
    [lock('ERROR', {memberId: 'a'}), lock('ERROR', {memberId: 'b'}), lock('START', {memberId: 'a'})],
    ['a'],
    ['b'],
  ],
  [
    'a failure is cleared by its own id',
    [lock('ERROR', {requestId: 'a'}), lock('ERROR', {requestId: 'b'}), requestClearErrorAction('a')],
    [],
    ['b'],
  ],
  ['a failure without an id stays', [lock('ERROR'), requestClearErrorAction('a')], [], ['none']],
])('%s', (_, actions, loading, errored) => expect(play(...actions)).toEqual({loading, errored}))

test('other actions leave the state as it is', () => {
  // The first two types have no phase at their end; the third is a success with nothing to end.
  // toBe demands the very same object, not an equal one.
  for (const type of ['NAVIGATION_SCREEN_CHANGED', 'ROOT/LOGOUT', 'CARDS/LOCK_SUCCESS'])
    expect(requests(defaultRequestsState, {type})).toBe(defaultRequestsState)
})
