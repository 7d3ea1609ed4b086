/*
 * Renders the sign-in screen on a real store, with biometrics, routing parameters, translation and
 * the HTTP client replaced, and checks that a face and a password never sign in at the same time.
 * `show` prepares the store and draws the screen, `signInByPassword` types and submits, and `sent`
 * tells which paths were posted. When the feature flag arrives decides who goes first: there
 * before the first render, the face does; dispatched later, the password does.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {biometricSensorInitialState, DeviceDataContext} from '@/core/device-data/DeviceDataContext'
import {setStorageItem} from '@/store/storage/actions'
import {createAppStore} from '@/store/store'
import {renderWithStore, withFlags} from '@/store/testing/renderWithStore'
import {SignIn} from './SignIn'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
jest.mock('@/routing/screen', () => ({useScreenParams: () => ({})}))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
const mockSign = jest.fn(async () => ({success: true, signature: 'signed'}))
const mockHasKeys = jest.fn(async () => true)
// Jest lifts this factory above the constants, so the arrows look the mocks up only when they are
// called.
jest.mock('@/platform/biometrics', () => ({
  biometrics: {hasKeys: () => mockHasKeys(), sign: () => mockSign()},
}))
/**
 * Never settles: a sign-in that has been sent stays under way until its test ends, which is the
 * state these tests look at.
 */
const mockPost = jest.fn((_path: string, _body: object) => new Promise(() => {}))
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {post: (path: string, body: object) => mockPost(path, body)},
}))

const biometricSensor = {...biometricSensorInitialState, isReady: true, isSensorAvailable: true}
/**
 * Real time passes here, so promise chains and zero-delay timers have run and their state updates
 * are drawn before anything is asserted.
 */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))

/** The sign-in screen of somebody who has enrolled a face, once the flags are there or before. */
const show = async (hasFlags: boolean) => {
  const {store, hasReadStorage} = createAppStore()
  await hasReadStorage
  const receiveFlags = () => store.dispatch(withFlags({BIOMETRIC_FEATURE: true}))
  store.dispatch(setStorageItem({key: 'userBiometricOption', value: 'FaceID'}))
  if (hasFlags) receiveFlags()
  renderWithStore(
    <DeviceDataContext value={{appStateStatus: 'active', biometricSensor}}>
      <SignIn />
    </DeviceDataContext>,
    store,
  )
  await pause()
  return {receiveFlags}
}

const signInByPassword = async () => {
  const password = screen.getByLabelText('Password')
  fireEvent.changeText(password, 'secret')
  fireEvent(password, 'submitEditing')
  await pause()
}
const sent = () => mockPost.mock.calls.map(([path]) => path)

// Forgets the calls but keeps the implementations, so `sent` counts only what the current test
// posted.
beforeEach(() => jest.clearAllMocks())

test('a password typed while a face is signing in starts no second sign-in', async () => {
  await show(true)
  await signInByPassword()
  expect(sent()).toEqual(['/users/biometric-login'])
})

// The field is left before the button is pressed, so trimming on blur would show up here as lost
// outer spaces.
test('a password is sent as it was typed', async () => {
  await show(false)
  const password = screen.getByLabelText('Password')
  fireEvent.changeText(password, ' two words ')
  fireEvent(password, 'blur')
  fireEvent.press(screen.getByText('Log In'))
  await pause()
  expect(mockPost.mock.lastCall?.[1]).toMatchObject({password: ' two words '})
})

test('nobody is asked for a face while a password signs in', async () => {
  const {receiveFlags} = await show(false)
  await signInByPassword()
  // Biometrics become available while the password's request is still pending; `void` keeps `act`
  // from waiting for what the dispatch returns.
  await act(async () => void receiveFlags())
  await pause()
  expect(mockSign).not.toHaveBeenCalled()
  expect(sent()).toEqual(['/users/login'])
})

test('while a password signs in, nothing is typed, and the ways on stay open', async () => {
  await show(false)
  await signInByPassword()
  const password = screen.getByLabelText('Password')
  fireEvent.changeText(password, 'secrets')
  // The form is held while loading, so the added letter is dropped and the field still reads what
  // was sent.
  expect(password.props.value).toBe('secret')
  expect(screen.getByRole('button', {name: 'Sign Up'})).toBeEnabled()
  expect(screen.getByRole('link', {name: 'Tap to go to forgot password screen'})).toBeEnabled()
})

test('a key store that fails leaves the password', async () => {
  // Only the first question about keys is rejected; later ones would be answered with true again.
  mockHasKeys.mockRejectedValueOnce(new Error('The key store is locked'))
  await show(true)
  await signInByPassword()
  expect(sent()).toEqual(['/users/login'])
})
