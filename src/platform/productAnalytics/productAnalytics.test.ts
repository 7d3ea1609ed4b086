/*
 * Takes `crypto` away from the engine and checks that the client still gets random numbers, which
 * the mocked one draws while it is being created.
 */
import {createProductAnalytics} from '.'

jest.mock('@segment/analytics-react-native', () => ({
  createClient: () => {
    const [mark] = crypto.getRandomValues(new Uint8Array(1))
    return {track: (name: string) => mockSent(name, mark)}
  },
}))
// Each byte becomes 7, so the 7 that arrives with the event proves that the numbers came from
// here.
jest.mock('expo-crypto', () => ({getRandomValues: (bytes: Uint8Array) => bytes.fill(7)}))

const mockSent = jest.fn()

test('the client finds the random numbers that the engine lacks', async () => {
  const engine = globalThis.crypto
  Object.defineProperty(globalThis, 'crypto', {value: undefined, writable: true, configurable: true})
  // The event waits right behind `onReady` on the same promise, so it has been sent by the time
  // the test goes on.
  await new Promise<void>((resolve) => createProductAnalytics('key', resolve).trackEvent('Opened', {}))
  expect(mockSent).toHaveBeenCalledWith('Opened', 7)
  Object.defineProperty(globalThis, 'crypto', {value: engine, writable: true, configurable: true})
})
