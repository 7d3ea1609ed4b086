/*
 * Drives the biometric switch on the security screen through a real store, with the phone's key
 * functions, the HTTP client and the modal replaced. Each test sets the sensor, the finger or the
 * back end's answer, renders with `show`, presses, and then reads the switch's position and the
 * number of requests.
 */
import type {ReactElement} from 'react'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {biometricSensorInitialState, DeviceDataContext} from '@/core/device-data/DeviceDataContext'
import {createAppStore} from '@/store/store'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {Security} from './Security'

// Texts appear as their keys, so the tests don't depend on any wording.
jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
/**
 * Jest moves `jest.mock` calls to the top and lets their factories use outer variables only if the
 * names start with `mock`.
 */
const mockOpenModal = jest.fn<void, [{component: ReactElement}]>()
jest.mock('@/overlays/route-modal/useModal', () => ({
  useModal: () => ({openModal: mockOpenModal, closeModal: () => {}}),
}))
let mockIsRecognised = true
jest.mock('@/platform/biometrics', () => ({
  biometrics: {
    createKeys: async () => 'public key',
    deleteKeys: async () => {},
    saveEnrolment: async () => {},
    sign: async () => ({success: mockIsRecognised, signature: 'signed'}),
  },
}))
const mockPost = jest.fn<Promise<object>, []>()
// The client's other exports stay real; only `post` is replaced. The arrow looks `mockPost` up at
// call time, after it has been assigned.
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {post: () => mockPost()},
}))

const show = async (isSensorAvailable: boolean) => {
  const {store, hasReadStorage} = createAppStore()
  // The stored option decides the switch's position, so reading it has to be finished before the
  // first render.
  await hasReadStorage
  const biometricSensor = {...biometricSensorInitialState, isReady: true, isSensorAvailable}
  renderWithStore(
    <DeviceDataContext value={{appStateStatus: 'active', biometricSensor}}>
      <Security />
    </DeviceDataContext>,
    store,
  )
}

const control = () => screen.getByRole('switch')
/** And lets the switch show how it went. */
const press = async () => {
  fireEvent.press(control())
  // Five seconds of fake time, inside `act` so that the state updates are applied before the test
  // goes on.
  await act(() => jest.advanceTimersByTimeAsync(5000))
}

beforeEach(() => {
  jest.useFakeTimers()
  mockIsRecognised = true
  // The reset also drops what an earlier test set up, such as its pending promise.
  mockPost.mockReset().mockResolvedValue({data: {}})
})

afterEach(() => jest.useRealTimers())

test('a touch turns the switch on, and off again without a word to the back end', async () => {
  await show(true)
  await press()
  expect(control()).toBeChecked()
  await press()
  expect(control()).not.toBeChecked()
  // One request for two presses: it belongs to turning on, so turning off sent none.
  expect(mockPost).toHaveBeenCalledTimes(1)
})

test('a key that is refused turns it back off, and until then it takes no press', async () => {
  let refuse: (reason: Error) => void = () => {}
  // The promise stays open until the test calls `refuse`, which keeps the request under way during
  // both presses.
  mockPost.mockReturnValue(new Promise((_, reject) => (refuse = reject)))
  await show(true)
  await press()
  await press()
  // The switch already stands on while the answer is awaited, and the second press neither turned
  // it off nor sent a request.
  expect(control()).toBeChecked()
  expect(mockPost).toHaveBeenCalledTimes(1)
  await act(async () => refuse(new Error('refused')))
  expect(control()).not.toBeChecked()
})

test('an unknown finger leaves it off', async () => {
  mockIsRecognised = false
  await show(true)
  await press()
  expect(control()).not.toBeChecked()
  // The failed signature ends the enrolment before the key is sent.
  expect(mockPost).not.toHaveBeenCalled()
})

test('without a sensor it explains what to do', async () => {
  await show(false)
  await press()
  expect(mockOpenModal).toHaveBeenCalledTimes(1)
  expect(control()).not.toBeChecked()
})
