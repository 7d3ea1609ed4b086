/*
 * Checks against a real store which failures the hook reports. One is on record before the hook
 * mounts and so belongs to its baseline; the others are dispatched afterwards.
 */
import {act, renderHook} from '@testing-library/react-native'
import {storeAfter, storeWrapper} from '../testing/renderWithStore'
import {requestClearErrorAction} from './actions'
import {requestState} from './requestState'
import {useNewFailure} from './useNewFailure'

test('a screen hears of what failed since it opened, also while an older failure stays on record', () => {
  const failure = (
    requestId: string,
    name: 'MEMBERS/GET_MEMBERS' | 'CARDS/ADD_FUNDS' = 'MEMBERS/GET_MEMBERS',
  ) => ({type: `${name}_ERROR`, requestId, error: {}}) as const
  const store = storeAfter(failure('before'))
  const {result} = renderHook(() => useNewFailure(requestState('MEMBERS/GET_MEMBERS').error), {
    wrapper: storeWrapper(store),
  })
  expect(result.current).toBeUndefined()
  // A new failure alone isn't enough: this one belongs to another action than the selector asks
  // about.
  act(() => void store.dispatch(failure('of something else', 'CARDS/ADD_FUNDS')))
  expect(result.current).toBeUndefined()
  act(() => void store.dispatch(failure('new')))
  expect(result.current?.requestId).toBe('new')
  // Clearing takes the new failure off, and the older one must not surface in its place.
  act(() => void store.dispatch(requestClearErrorAction('new')))
  expect(result.current).toBeUndefined()
})
