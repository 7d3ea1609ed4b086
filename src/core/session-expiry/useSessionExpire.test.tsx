/*
 * Checks that a session ends after a quarter of an hour away from the application. The hook runs
 * inside a real store with a signed-in member, while the loader, the modal, the HTTP client and
 * the phone's state are mocks. Tests move the clock, report a state through the captured listener,
 * then count the logout requests and the modals opened.
 */
import type {PropsWithChildren} from 'react'
import {act, renderHook} from '@testing-library/react-native'
import {ZLoaderContext} from '@/overlays/loader/ZLoaderContext'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import type {AppStateStatus} from '@/platform/appState'
import {signedIn, storeAfter, storeWrapper} from '@/store/testing/renderWithStore'
import {useSessionExpire} from './useSessionExpire'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
/**
 * Jest lifts `jest.mock` calls above the other code and lets their factories use outer variables
 * only when the names begin with "mock".
 */
const mockPhone: {report: (state: AppStateStatus) => void} = {report: () => {}}
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    // Keeps the newest listener, through which the tests report changes of state.
    subscribe: (listener: (state: AppStateStatus) => void) => void (mockPhone.report = listener),
  },
}))
const mockPost = jest.fn<Promise<object>, [string]>()
// The module's other exports stay real, as the store may need them; only `apiClient` is replaced.
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {post: (path: string) => mockPost(path)},
}))

let store: ReturnType<typeof storeAfter>
const openModal = jest.fn()
const setIsLoading = jest.fn()
/**
 * Other posts go through the same mock, so they are filtered out by path.
 */
const signOuts = () => mockPost.mock.calls.filter(([path]) => path === '/users/logout').length

// The fake clock has to be in place before the hook is rendered, or its timers and times would be
// real.
beforeEach(() => {
  jest.useFakeTimers()
  openModal.mockReset()
  setIsLoading.mockReset()
  mockPost.mockReset().mockResolvedValue({data: {}})
  store = storeAfter(...signedIn({memberId: 'm1'}))
  const Store = storeWrapper(store)
  renderHook(useSessionExpire, {
    wrapper: ({children}: PropsWithChildren) => (
      <Store>
        <ZLoaderContext value={{setIsLoading, isLoaderShowing: false}}>
          <ModalContext value={{openModal, closeModal: () => {}, isModalOpen: false}}>
            {children}
          </ModalContext>
        </ZLoaderContext>
      </Store>
    ),
  })
})
afterEach(() => jest.useRealTimers())

/** The phone sleeps meanwhile: time passes, and no timer runs. */
const reportAfter = async (seconds: number, state: AppStateStatus) => {
  // Moves the date without firing timers; the one millisecond further down then runs those that
  // are due.
  jest.setSystemTime(Date.now() + seconds * 1000)
  await act(async () => mockPhone.report(state))
  await act(() => jest.advanceTimersByTimeAsync(1))
}

// Each number is the seconds since the change before it. In "counted from the last change" 1200
// seconds pass in all, but only 600 after the last change, so nobody is signed out.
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
  expect(signOuts()).toBe(times)
  expect(openModal).toHaveBeenCalledTimes(times)
})

// The first logout stays unanswered through a second absence of 900 seconds, which must not send
// another or open a second modal.
test('a phone put away again while the back end is being told ends the session once', async () => {
  let answer: (value: object) => void = () => {}
  mockPost.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  await reportAfter(0, 'background')
  await reportAfter(900, 'active')
  await reportAfter(1, 'background')
  await reportAfter(900, 'active')
  await act(async () => answer({data: {}}))
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(signOuts()).toBe(1)
  expect(openModal).toHaveBeenCalledTimes(1)
})

// The last column lists the loader's calls: an immediate answer never turns it on, while one after
// 400 ms turns it on and then off.
test.each([
  ['at once', 0, [[false]]],
  ['late', 400, [[true], [false]]],
])(
  'names and balances go at once, and nobody signs in until the back end knows: it answers %s',
  async (_, delay, calls) => {
    mockPost.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve({data: {}}), delay)))
    await reportAfter(0, 'background')
    await reportAfter(900, 'active')
    // Only a millisecond has been run since the return, so with the 400 ms delay the members are
    // gone before the back end has answered.
    expect(store.getState().members).toEqual({})
    // Outlasts the longer delay of 400 ms, so the loader's last call is in.
    await act(() => jest.advanceTimersByTimeAsync(500))
    expect(setIsLoading.mock.calls).toEqual(calls)
  },
)
