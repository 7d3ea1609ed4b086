/*
 * Drives the tap switch and the stored permission together, without a screen of their own. A tap
 * goes from the override hook through the context to the permission hook, which writes into a Map
 * in place of the secure store. The clock is faked, so expiry times come out exact and can be
 * passed by moving it.
 */
import type {PropsWithChildren} from 'react'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import {showAlert} from '@/platform/alert'
import {ConsumerProps, type DUZAPermission} from './ConsumerProps'
import {useDeveloperOverride} from './useDeveloperOverride'
import {useDUZAPermission} from './useDUZAPermission'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockStored = new Map<string, string>()
jest.mock('@/platform/secureStore', () => ({
  secureStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, value: string) => void mockStored.set(key, value),
  },
}))
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}))

const now = new Date('2026-03-02T10:00:00.000Z')
const key = 'DUZAIsEnabled'

/**
 * Puts the computed `isEnabled` over the stored one, so that consumers get false for a record that
 * has expired.
 */
const Reporter = ({children}: PropsWithChildren) => {
  const {DUZAPermission, isEnabled, setDUZAPermission} = useDUZAPermission()
  return (
    <ConsumerProps value={{DUZAPermission: {...DUZAPermission, isEnabled}, setDUZAPermission}}>
      {children}
    </ConsumerProps>
  )
}

beforeEach(() => {
  jest.useFakeTimers({now})
  jest.mocked(showAlert).mockClear()
  mockStored.clear()
})
afterEach(() => jest.useRealTimers())

test.each([
  [0, {isEnabled: true, expires: '2026-03-02T10:30:00.000Z'}],
  [7, {isEnabled: true, expires: '2026-03-09T10:00:00.000Z'}],
  [999, {isEnabled: true}],
] as [number, DUZAPermission][])(
  'ten taps turn the reporter on; %s days',
  async (numDaysToExpire, expected) => {
    const {result} = renderHook(() => useDeveloperOverride({numDaysToExpire}), {wrapper: Reporter})
    const tap = () => act(async () => result.current.increment())
    for (let taps = 0; taps < 9; taps++) await tap()
    expect(mockStored.has(key)).toBe(false)
    await tap()
    // The eleventh tap must change nothing: the permission holds by now, so it is not counted and
    // no second alert comes.
    await tap()
    expect(JSON.parse(mockStored.get(key) ?? '')).toEqual(expected)
    expect(showAlert).toHaveBeenCalledTimes(1)

    if (!expected.expires) return
    // One millisecond more is needed, because the permission still holds at the expiry itself. The
    // count is still 10, so a single tap makes it 11 and renews the permission.
    jest.setSystemTime(Date.parse(expected.expires) + 1)
    await tap()
    // ISO texts in UTC sort as text in the order of their times.
    expect(JSON.parse(mockStored.get(key) ?? '').expires > expected.expires).toBe(true)
    expect(showAlert).toHaveBeenCalledTimes(2)
  },
)

test.each([
  ['{"isEnabled":true}', true],
  ['{"isEnabled":true,"expires":"2026-03-02T09:59:59.999Z"}', false],
  ['{"isEnabled":true,"expires":"2026-03-02T10:00:00.000Z"}', true],
  ['not a record', false],
  ['null', false],
])('after a start with %s stored it is on: %s', async (stored, isOn) => {
  mockStored.set(key, stored)
  const {result} = renderHook(() => useDUZAPermission())
  // The store is read asynchronously, so even a valid record counts as off at first.
  expect(result.current.isEnabled).toBe(false)
  await act(async () => {})
  await waitFor(() => expect(result.current.isEnabled).toBe(isOn))
})
