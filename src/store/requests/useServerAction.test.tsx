/*
 * Holds a request open while `run` is called twice, then lets it fail and checks the state the
 * hook keeps.
 */
import {act, renderHook} from '@testing-library/react-native'
import type {Outcome} from './serverAction'
import {useServerAction} from './useServerAction'

// Runs the thunk directly, so no store or provider is needed.
jest.mock('../hooks', () => ({useAppDispatch: () => (action: () => unknown) => action()}))

test('a second press sends nothing, and the outcome is the request’s own', async () => {
  let answer: (outcome: Outcome<string>) => void = () => {}
  const send = jest.fn((_amount: string) => () => new Promise<Outcome<string>>((done) => (answer = done)))
  const {result} = renderHook(() => useServerAction(send))
  // Both presses come before a new render, so the ref has to stop the second, not the status.
  act(() => {
    void result.current.run('5.00')
    void result.current.run('5.00')
  })
  expect(send).toHaveBeenCalledTimes(1)
  expect(result.current.status).toBe('running')
  const refusal = {type: 'LIMIT'}
  await act(async () => answer({ok: false, error: refusal, failure: refusal}))
  expect(result.current).toMatchObject({status: 'failed', error: refusal, isFailed: true, isLoading: false})
})
