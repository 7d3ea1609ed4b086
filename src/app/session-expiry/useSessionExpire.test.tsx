import type {PropsWithChildren} from 'react'
import {act, renderHook} from '@testing-library/react-native'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import type {AppStateStatus} from '@/platform/appState'
import {logoutApp} from '@/store/session/actions'
import {partialAction, signedInAs, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useSessionExpire} from './useSessionExpire'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
const mockPhone: {report: (state: AppStateStatus) => void} = {report: () => {}}
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    subscribe: (listener: (state: AppStateStatus) => void) => void (mockPhone.report = listener),
  },
}))
const mockFarewell = jest.fn<Promise<void>, []>()
jest.mock('@/store/http/renewal', () => ({
  ...jest.requireActual('@/store/http/renewal'),
  sendFarewell: () => mockFarewell(),
}))

let store: ReturnType<typeof storeAfter>
const openModal = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  openModal.mockReset()
  mockFarewell.mockReset().mockResolvedValue()
  store = storeAfter(...signedInAs({memberId: 'm1'}))
  const Store = storeWrapper(store)
  renderHook(useSessionExpire, {
    wrapper: ({children}: PropsWithChildren) => (
      <Store>
        <ModalContext value={{openModal, closeModal: () => {}, isModalOpen: false}}>{children}</ModalContext>
      </Store>
    ),
  })
})
afterEach(() => jest.useRealTimers())

/** The phone sleeps meanwhile: time passes, and no timer runs. */
const reportAfter = async (seconds: number, state: AppStateStatus) => {
  jest.setSystemTime(Date.now() + seconds * 1000)
  await act(async () => mockPhone.report(state))
  await act(() => jest.advanceTimersByTimeAsync(1))
}

test.each<[string, number, [number, AppStateStatus][]]>([
  [
    'a second too few',
    0,
    [
      [0, 'background'],
      [899, 'active'],
    ],
  ],
  [
    'a quarter of an hour',
    1,
    [
      [0, 'background'],
      [900, 'active'],
    ],
  ],
  [
    'a call that covers the application',
    1,
    [
      [0, 'inactive'],
      [900, 'active'],
    ],
  ],
  [
    'counted from the last change',
    0,
    [
      [0, 'inactive'],
      [600, 'background'],
      [600, 'active'],
    ],
  ],
  [
    'a later return',
    1,
    [
      [0, 'background'],
      [1200, 'active'],
      [0, 'background'],
      [1200, 'active'],
    ],
  ],
])('%s', async (_, times, changes) => {
  for (const [seconds, state] of changes) await reportAfter(seconds, state)
  expect(mockFarewell).toHaveBeenCalledTimes(times)
  expect(openModal).toHaveBeenCalledTimes(times)
})

test('whoever fell asleep while signing in has to do so again', async () => {
  store.dispatch(logoutApp())
  store.dispatch(partialAction({type: 'CURRENT_USER/LOGIN_USER_START'}))
  await reportAfter(0, 'background')
  await reportAfter(900, 'active')
  expect(mockFarewell).toHaveBeenCalledTimes(1)
  expect(openModal).toHaveBeenCalledTimes(1)
})

test('names and balances go at once, though the back end is silent, and the session ends only once', async () => {
  mockFarewell.mockReturnValue(new Promise(() => {}))
  await reportAfter(0, 'background')
  await reportAfter(900, 'active')
  expect(store.getState().members).toEqual({})
  await reportAfter(1, 'background')
  await reportAfter(900, 'active')
  expect(mockFarewell).toHaveBeenCalledTimes(1)
  expect(openModal).toHaveBeenCalledTimes(1)
})
