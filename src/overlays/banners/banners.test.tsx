/*
 * Runs both banners on fake timers against a network, an application state and an HTTP client that
 * the tests control. The mocks keep the listeners that the components subscribe, and the tests
 * call these to play a lost connection or a return to the application. Time then moves on in small
 * steps, and the visible text is checked. A component must be rendered before its listener is
 * called, or the optional call does nothing.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {AppStateStatus} from '@/platform/appState'
import {runAfterInteractions} from '@/platform/interactions'
import type {Reachability} from '@/platform/network'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {NetworkInfoOverlay} from './NetworkInfoOverlay'
import {ServiceOutageBanner} from './ServiceOutageBanner'

/**
 * Jest lifts its mocks above the imports and lets their factories use outer variables only if the
 * names begin with "mock".
 */
const mockListeners: {network?: (value: Reachability) => void; state?: (status: AppStateStatus) => void} = {}
jest.mock('@/platform/network', () => ({
  network: {subscribe: (listener: (value: Reachability) => void) => void (mockListeners.network = listener)},
}))
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    subscribe: (listener: (status: AppStateStatus) => void) => void (mockListeners.state = listener),
  },
}))
/**
 * Read at each request, so a test can change the server's answer between two returns.
 */
let mockAnswer = {}
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {get: async () => ({data: mockAnswer})},
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** In steps, so that what a timer changes is drawn before the next one is due. */
const after = async (ms: number) => {
  // Rounds up to whole steps: 5500 makes 55 of them, 250 would make three.
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
const isShown = (text: string) => screen.queryByText(text) !== null

test('an outage shows its message for five seconds, then its title, until it ends', async () => {
  renderWithStore(<ServiceOutageBanner />)
  const returnToApplication = async (answer: object) => {
    mockAnswer = answer
    await act(async () => mockListeners.state?.('background'))
    await act(async () => mockListeners.state?.('active'))
    // Leaves time for the fetch, the wait for interactions and the slide of 250 ms, after which
    // the text is set.
    await after(1000)
  }
  await returnToApplication({SERVICE_OUTAGE: {message: 'Back at 3 pm'}})
  expect(isShown('Back at 3 pm')).toBe(true)
  // The message's five seconds have partly passed already; the rest and the slide to the title fit
  // into this.
  await after(5500)
  expect(isShown('Back at 3 pm')).toBe(false)

  fireEvent.press(screen.getByText('Service Outage'))
  await after(1000)
  expect(isShown('Back at 3 pm')).toBe(true)
  await after(5500)
  // An answer that doesn't mention the outage leaves it standing, and the return unfolds its
  // message again. Only the explicit null below ends it.
  await returnToApplication({})
  expect(isShown('Back at 3 pm')).toBe(true)

  await returnToApplication({SERVICE_OUTAGE: null})
  expect(screen.queryByRole('button')).toBeNull()
})

test('a connection that is lost again at once stays announced as lost', async () => {
  render(<NetworkInfoOverlay />)
  const change = (value: Reachability) => act(async () => mockListeners.network?.(value))
  await change(true)
  await after(3000)
  expect(isShown('Connected to Internet')).toBe(false)

  await change(false)
  await after(5000)
  expect(isShown('No Internet Connection')).toBe(true)
  await change(true)
  await after(500)
  expect(isShown('Connected to Internet')).toBe(true)
  const closeDialog = jest.fn()
  // The notice is still up here, and it must not hold back work that waits for interactions to
  // end.
  runAfterInteractions(closeDialog)
  await after(100)
  expect(closeDialog).toHaveBeenCalled()
  // Lost again about 600 ms after it came back, while that notice still stands. Whatever was to
  // take the notice away must not take the new one along.
  await change(false)
  await after(5000)
  expect(isShown('No Internet Connection')).toBe(true)
  await change(true)
  await after(5000)
  expect(isShown('Connected to Internet')).toBe(false)
})
