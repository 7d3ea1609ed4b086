/*
 * Runs the sign-in hook on a device whose sensor state reports changed biometrics, answers the
 * prompt it opens and checks what follows. The mocked openModal keeps the prompt in mockModal, and
 * answer renders that prompt as a second tree to press one of its buttons. Agreeing leaves a deep
 * link in queue, whose action the test runs itself once a member has been put in the store. What
 * counts in the end is the number of posts and the stored userBiometricOption.
 */
import type {ReactElement} from 'react'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {biometricSensorInitialState, DeviceDataContext} from '@/core/device-data/DeviceDataContext'
import {DeepLinkContext, type DeepLinkItem} from '@/routing/links/DeepLinkProvider'
import {createAppStore} from '@/store/store'
import {setStorageItem} from '@/store/storage/actions'
import {partialAction, renderWithStore, withFlags} from '@/store/testing/renderWithStore'
import {useBiometric} from './useBiometric'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
jest.mock('@/platform/blur', () => ({Blur: ({children}: {children?: ReactElement}) => children}))
jest.mock('@/platform/lottie', () => ({LottiePlayer: () => null}))
/**
 * Gets the argument of openModal copied in, so a set component means that a prompt was opened. The
 * prefix "mock" is needed: Jest hoists its mock factories and lets them refer only to outer
 * variables named so.
 */
const mockModal: {component?: ReactElement} = {}
jest.mock('@/overlays/route-modal/useModal', () => ({
  useModal: () => ({openModal: (modal: object) => Object.assign(mockModal, modal), closeModal: () => {}}),
}))
/**
 * Saving an enrolment turns this false, while the sensor state in the context goes on saying that
 * something changed.
 */
let mockHasChanged = true
jest.mock('@/platform/biometrics', () => ({
  biometrics: {
    hasEnrolmentChanged: async () => mockHasChanged,
    saveEnrolment: async () => (mockHasChanged = false),
    hasKeys: async () => true,
    createKeys: async () => 'new key',
    sign: async () => ({success: false, signature: ''}),
  },
}))
/**
 * The mocked client reaches this through an arrow function, so it is read at the call and not
 * while the hoisted imports still load.
 */
const mockPost = jest.fn(async (_path: string, _body: object) => ({data: {}}))
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {post: (path: string, body: object) => mockPost(path, body)},
}))

const sensor = {...biometricSensorInitialState, isReady: true, isSensorAvailable: true, hasChanged: true}
const deviceData = {appStateStatus: 'active', biometricSensor: sensor} as const
const queue: DeepLinkItem[] = []
const links = {
  deepLinksState: [],
  addDeepLink: (item: DeepLinkItem) => queue.push(item),
  removeDeepLink: () => {},
}

let store: ReturnType<typeof createAppStore>['store']

const show = async (content: ReactElement) => {
  renderWithStore(
    <DeviceDataContext value={deviceData}>
      <DeepLinkContext value={links}>{content}</DeepLinkContext>
    </DeviceDataContext>,
    store,
  )
  // The hook decides in a timer and then awaits promises; this short real wait lets both finish
  // inside act.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)))
}

const SignIn = () => {
  useBiometric('login')
  return null
}

/** On an iPhone whose face or fingers are no longer those of the enrolment. */
const answer = async (button: string) => {
  await show(<SignIn />)
  if (!mockModal.component) throw new Error('Nothing was asked')
  await show(mockModal.component)
  fireEvent.press(screen.getByText(button))
}

const option = () => store.getState().storage.data.userBiometricOption

// An accepted prompt changes mockHasChanged, mockModal and queue, which the tests share, so each
// test starts with them reset.
beforeEach(async () => {
  const created = createAppStore()
  store = created.store
  await created.hasReadStorage
  mockHasChanged = true
  delete mockModal.component
  queue.length = 0
  mockPost.mockClear()
  store.dispatch(withFlags({BIOMETRIC_FEATURE: true}))
  store.dispatch(setStorageItem({key: 'userBiometricMemberId', value: 'm1'}))
  store.dispatch(setStorageItem({key: 'userBiometricOption', value: 'FaceID'}))
})

// The prompt was accepted for the stored member m1: signing in as m1 posts one key, signing in as
// m2 posts none.
test.each([
  ['m1', 1],
  ['m2', 0],
])('who agreed to enrol again is enrolled, and nobody else: %s', async (memberId, times) => {
  await answer('common:yes')
  // Agreeing only queues the work, so nothing may be sent before someone has signed in.
  expect(mockPost).not.toHaveBeenCalled()
  store.dispatch(partialAction({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId}}))
  await act(async () => queue[0].action())
  expect(mockPost).toHaveBeenCalledTimes(times)
  expect(option()).toBe('FaceID')

  // For m2 no keys were made and mockHasChanged is still true, so the check below holds for m1
  // alone.
  if (times === 0) return
  delete mockModal.component
  // The new keys saved the enrolment, so a second sign-in passes over the question although
  // hasChanged is still true.
  await show(<SignIn />)
  expect(mockModal.component).toBeUndefined()
})

test('who refuses signs in with the password from now on', async () => {
  await answer('common:no')
  expect(option()).toBeUndefined()
  expect(queue).toEqual([])
})
