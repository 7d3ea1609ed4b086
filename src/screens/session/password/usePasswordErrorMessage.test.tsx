/*
 * Checks which text a refused password leads to, and what happens once there were too many
 * attempts. The hook runs inside a real modal provider and a tiny store whose whole state is the
 * number of sign-outs, so a test can set an error, read the message, close the dialog and count.
 */
import type {PropsWithChildren} from 'react'
import {Modal} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {storeWrapper} from '@/store/testing/renderWithStore'
import {legacy_createStore as createStore} from 'redux'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {usePasswordErrorMessage} from './usePasswordErrorMessage'

jest.mock('@/platform/blur', () => ({Blur: () => null}))
// A plain action stands in for the real sign-out, and the reducer below counts it by its type.
jest.mock('@/store/session/actions', () => ({logoutUser: () => ({type: 'SIGNED_OUT'})}))

/**
 * Written out again because the hook doesn't export its texts; a change of wording there has to be
 * made here too.
 */
const UNKNOWN = 'Looks like something went wrong. Please try again.'
const WRONG = 'Please enter the correct password.'

const setUp = () => {
  const store = createStore((signOuts: number = 0, {type}) =>
    type === 'SIGNED_OUT' ? signOuts + 1 : signOuts,
  )
  const Store = storeWrapper(store)
  const wrapper = ({children}: PropsWithChildren) => (
    <Store>
      <ModalProvider>{children}</ModalProvider>
    </Store>
  )
  const {result} = renderHook(usePasswordErrorMessage, {wrapper})
  return {
    signOuts: () => store.getState(),
    // Read from `result.current` on each call, since every render of the hook puts a new pair
    // there.
    message: () => result.current[0],
    setError: (...error: Parameters<(typeof result.current)[1]>) => act(() => result.current[1](...error)),
  }
}

/**
 * Without an argument the stage is undefined, which the hook counts as 0.
 */
const refusal = (stage?: number) => ({statusCode: 403, error: {stage}})

// Stages up to 1 give the plain text and stage 2 adds the warning, unless the caller has its own
// text. Any status but 403, or none at all, gives the general text even when there is an own one.
test.each([
  [refusal(), undefined, WRONG],
  [{statusCode: 403}, undefined, WRONG],
  [refusal(1), 'Incorrect password.', 'Incorrect password.'],
  [refusal(2), undefined, `${WRONG} You may get locked out if you have too many failed attempts.`],
  [refusal(2), 'Incorrect password.', 'Incorrect password.'],
  [{statusCode: 500}, 'Incorrect password.', UNKNOWN],
  [{}, 'Incorrect password.', 'Looks like something went wrong. Please try again.'],
])('%j with the own text %p reads: %s', (error, custom, expected) => {
  const {message, setError} = setUp()
  setError(error, custom)
  expect(message()).toBe(expected)
  setError()
  expect(message()).toBe('')
})

describe('after too many attempts', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  // Both ways close the dialog, but only its button dispatches the sign-out, hence 1 and 0.
  test.each([
    ['the dialog’s button', 1, () => fireEvent.press(screen.getByRole('button', {name: 'Back to Login'}))],
    ['the phone’s back button', 0, () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())],
  ])('%s signs the member out %d times', (_how, times, close) => {
    const {signOuts, message, setError} = setUp()
    // Stage 4 is past the last one with a text of its own, so the dialog opens and the custom
    // message is ignored.
    setError(refusal(4), 'Incorrect password.')
    expect(message()).toBe(UNKNOWN)
    // Opening the dialog alone must not sign anyone out.
    expect(signOuts()).toBe(0)
    close()
    // Lets the timers that closing has started run out before looking for the dialog's text.
    act(() => jest.runOnlyPendingTimers())
    expect(screen.queryByText('You’ve entered your password incorrectly too many times.')).toBeNull()
    expect(signOuts()).toBe(times)
  })
})
