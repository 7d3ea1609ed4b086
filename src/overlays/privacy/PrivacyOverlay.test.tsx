/*
 * Reports application states to the overlay and checks after each wait whether the blur is still
 * drawn. The platform's blur is replaced by a text that can be looked up.
 */
import {Text} from 'react-native'
import {act, render, screen} from '@testing-library/react-native'
import type {AppStateStatus} from '@/platform/appState'
import {PrivacyOverlay} from './PrivacyOverlay'

/**
 * Filled when the overlay subscribes on mount, so states can be reported only after the render.
 */
let mockReport: (status: AppStateStatus) => void = () => {}
jest.mock('@/platform/appState', () => ({
  appState: {subscribe: (listener: typeof mockReport) => void (mockReport = listener)},
}))
jest.mock('@/platform/blur', () => {
  const {Text: Stub} = jest.requireActual('react-native')
  return {Blur: () => <Stub>blur</Stub>}
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the blur covers the application whenever it is not active', async () => {
  render(
    <PrivacyOverlay>
      <Text>Balance</Text>
    </PrivacyOverlay>,
  )
  const go = async (status: AppStateStatus, wait: number) => {
    act(() => mockReport(status))
    await act(() => jest.advanceTimersByTimeAsync(wait))
    return screen.queryByText('blur') !== null
  }
  expect(screen.queryByText('blur')).toBeNull()
  expect(await go('inactive', 0)).toBe(true)
  expect(await go('background', 1000)).toBe(true)
  // Only 10 ms into the fade of 500 ms, the blur is still there.
  expect(await go('active', 10)).toBe(true)
  // Going inactive again calls off the removal.
  expect(await go('inactive', 1000)).toBe(true)
  // Long enough for the fade and the 50 ms before removal.
  expect(await go('active', 1000)).toBe(false)
})
