import type {PropsWithChildren} from 'react'
import {Modal, Text} from 'react-native'
import {act, fireEvent, renderHook, screen} from '@testing-library/react-native'
import {storeWrapper} from '@/store/testing/renderWithStore'
import {legacy_createStore as createStore} from 'redux'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {usePasswordErrorMessage} from './usePasswordErrorMessage'

jest.mock('@/platform/blur', () => ({Blur: () => null}))
jest.mock('@/store/session/actions', () => ({logoutUser: () => ({type: 'SIGNED_OUT'})}))

const UNKNOWN = 'Looks like something went wrong. Please try again.'
const WRONG = 'Please enter the correct password.'

const signedIn = {signOuts: 0, currentUser: {memberId: 'parent-1'}}

const setUp = () => {
  const store = createStore((state: typeof signedIn = signedIn, {type}) => {
    if (type === 'SIGNED_OUT') return {...state, signOuts: state.signOuts + 1}
    return type === 'EXPIRED' ? {...state, currentUser: {memberId: ''}} : state
  })
  const Store = storeWrapper(store)
  const wrapper = ({children}: PropsWithChildren) => (
    <Store>
      <ModalProvider>{children}</ModalProvider>
    </Store>
  )
  const {result} = renderHook(() => ({field: usePasswordErrorMessage(), slot: useModalSlot()}), {wrapper})
  return {
    signOuts: () => store.getState().signOuts,
    expire: () => act(() => void store.dispatch({type: 'EXPIRED'})),
    message: () => result.current.field[0],
    setError: (...error: Parameters<(typeof result.current.field)[1]>) =>
      act(() => result.current.field[1](...error)),
    openAnother: () =>
      act(() => result.current.slot.openModal({name: 'Other', component: <Text>Other</Text>})),
  }
}

const refusal = (stage?: number) => ({statusCode: 403, error: {stage}})

test.each([
  [refusal(), undefined, WRONG],
  [{statusCode: 403}, undefined, WRONG],
  [refusal(1), 'Incorrect password.', 'Incorrect password.'],
  [refusal(2), undefined, `${WRONG} You may get locked out if you have too many failed attempts.`],
  [refusal(2), 'Incorrect password.', 'Incorrect password.'],
  [{statusCode: 500}, 'Incorrect password.', UNKNOWN],
  [{}, 'Incorrect password.', 'We couldn’t check your password. Please try again.'],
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

  test.each([
    ['its button', () => fireEvent.press(screen.getByRole('button', {name: 'Back to Login'}))],
    ['the back button', () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())],
    ['another modal', (openAnother: () => void) => openAnother()],
  ])('the member is signed out once when %s closes the modal', (_how, close) => {
    const {signOuts, message, setError, openAnother} = setUp()
    setError(refusal(4), 'Incorrect password.')
    expect(message()).toBe(UNKNOWN)
    expect(screen.getByText('You’ve entered your password incorrectly too many times.')).toBeTruthy()
    expect(signOuts()).toBe(0)
    close(openAnother)
    act(() => jest.runOnlyPendingTimers())
    expect(signOuts()).toBe(1)
  })

  test('a session that has ended meanwhile is not ended again', () => {
    const {signOuts, setError, expire, openAnother} = setUp()
    setError(refusal(3))
    expire()
    openAnother()
    act(() => jest.runOnlyPendingTimers())
    expect(signOuts()).toBe(0)
  })
})
