/*
 * Checks when `syncUpdate` lets the application start, with the update service and the error
 * tracking mocked. Each test decides how `sync` behaves, calls `start`, moves the fake clock and
 * then reads `gate.isOpen`, which turns true once the promise resolves.
 */
import {errorTracking} from '@/platform/errorTracking'
import {updates, type Updates} from '@/platform/updates'
import {syncUpdate} from './syncUpdate'

// With null as the running update no release is named, unless a test gives another answer.
jest.mock('@/platform/updates', () => ({updates: {sync: jest.fn(), getRunning: jest.fn(async () => null)}}))
jest.mock('@/platform/errorTracking', () => ({
  errorTracking: {setRelease: jest.fn(), captureException: jest.fn()},
}))

type Options = NonNullable<Parameters<Updates['sync']>[0]>
const sync = jest.mocked(updates.sync)
const listeners = {onDownloading: jest.fn(), onProgress: jest.fn()}
/**
 * Stands for a service that hangs: with it, neither `then` nor `catch` is ever reached.
 */
const never = new Promise<void>(() => {})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Starts the check; tells whether the application may start. */
const start = () => {
  // An object, so that the test sees the later change; a plain boolean would be returned as false
  // for good.
  const gate = {isOpen: false}
  void syncUpdate(listeners).then(() => (gate.isOpen = true))
  return gate
}

test('a service that never answers lets the application start', async () => {
  sync.mockReturnValue(never)
  const gate = start()
  await jest.advanceTimersByTimeAsync(9_000)
  expect(gate.isOpen).toBe(false)
  await jest.advanceTimersByTimeAsync(1_000)
  expect(gate.isOpen).toBe(true)
})

test('a slow download is waited for as long as it moves, and a late one does not restart', async () => {
  let options: Options = {}
  sync.mockImplementation((given) => {
    options = given ?? {}
    return never
  })
  const gate = start()
  options.onStatus?.('downloading')
  // Each pause of 9 s stays below the limit of 10 s, and each report starts the count anew, so the
  // gate is still shut after 27 s.
  for (const received of [1, 2, 3]) {
    await jest.advanceTimersByTimeAsync(9_000)
    options.onProgress?.(received, 4)
  }
  expect(gate.isOpen).toBe(false)
  expect(listeners.onProgress).toHaveBeenLastCalledWith(0.75)
  expect(options.mayRestart?.()).toBe(true)

  await jest.advanceTimersByTimeAsync(10_000)
  expect(gate.isOpen).toBe(true)
  expect(options.mayRestart?.()).toBe(false)
})

test('a refused update is reported, and the application starts with what it has', async () => {
  const refusal = new Error('The signature does not fit')
  sync.mockRejectedValue(refusal)
  const gate = start()
  // No time passes, but the promise callbacks that are waiting get their turn.
  await jest.advanceTimersByTimeAsync(0)
  expect(gate.isOpen).toBe(true)
  expect(errorTracking.captureException).toHaveBeenCalledWith(refusal)
})

test('errors are filed under the running update', async () => {
  jest.mocked(updates.getRunning).mockResolvedValue({appVersion: '5.2.0', label: 'v7'})
  sync.mockImplementation(async (options) => options?.onStatus?.('upToDate'))
  const gate = start()
  await jest.advanceTimersByTimeAsync(0)
  expect(gate.isOpen).toBe(true)
  expect(errorTracking.setRelease).toHaveBeenCalledWith('5.2.0-codepush:v7')
})
