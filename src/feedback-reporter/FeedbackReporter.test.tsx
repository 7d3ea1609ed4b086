/*
 * Runs the reporter around a small application, with the native module replaced by a mock whose
 * listeners the tests call themselves. A permission is stored first, then the reporter is drawn,
 * and touches and screenshots are fired at it. What counts is which touches reach captureRef, when
 * the dialog appears and whether a listener is left.
 */
import {PixelRatio, Text} from 'react-native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {feedbackReporter, type ScreenshotEvent} from '@/platform/feedbackReporter'
import {secureStore} from '@/platform/secureStore'
import {FeedbackReporter} from './FeedbackReporter'
// Loaded here, its weight counts for no test's time limit.
import './modal/Reporting'

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

/**
 * Jest lifts mock factories above this line and lets them use outer variables only if their names
 * begin with "mock". It is read inside addListener, thus not before it exists.
 */
const mockListeners = new Set<(event: ScreenshotEvent) => void>()
jest.mock('@/platform/feedbackReporter', () => ({
  ScreenshotButton: () => null,
  feedbackReporter: {
    TemporaryDirectoryPath: '/tmp',
    addListener: (_: string, listener: (event: ScreenshotEvent) => void) => {
      mockListeners.add(listener)
      return {remove: () => mockListeners.delete(listener)}
    },
    addressOf: (path: string) => path,
    captureRef: jest.fn(async () => {}),
    clearTmpDirectory: jest.fn(async () => {}),
    startListener: async () => {},
    stopListener: async () => {},
    untilWindowIsFree: jest.fn(async () => {}),
    writeFile: async () => {},
    // Zipping fails here, and the first test still expects the dialog with "Share".
    zipBreadcrumbs: async () => Promise.reject(new Error('No room')),
  },
}))

const captured = jest.mocked(feedbackReporter.captureRef)
const windowIsFree = jest.mocked(feedbackReporter.untilWindowIsFree)
/**
 * Plays the native event to whoever listens at that moment; with no listener it does nothing.
 */
const takeScreenshot = (code: number) =>
  act(async () => mockListeners.forEach((listener) => listener({code, uri: 'UE5H'})))
const touch = async () => {
  fireEvent(screen.getByText('The application'), 'touchStart', {nativeEvent: {pageX: 100, pageY: 200}})
  // Recording goes through a dynamic import, so the capture comes after the event has returned.
  await act(() => new Promise((done) => setTimeout(done, 20)))
}

const start = async (permission: object) => {
  // Stored before rendering, so that the reporter finds it when it starts.
  await secureStore.set('DUZAIsEnabled', JSON.stringify(permission))
  render(
    <FeedbackReporter>
      <Text>The application</Text>
    </FeedbackReporter>,
  )
  await act(() => new Promise((done) => setTimeout(done, 20)))
}

// The mock lives as long as the file; without this the second test would see the first one's
// capture.
beforeEach(() => captured.mockClear())

test('on, it records touches in physical pixels, but none while a report is open', async () => {
  await start({isEnabled: true})
  await waitFor(() => expect(mockListeners.size).toBe(1))
  await touch()
  // The touch at 100, 200 is multiplied by the pixel ratio: at a ratio of 2 it would be 200, 400.
  expect(captured.mock.calls.map(([, point]) => point)).toEqual([
    {x: 100 * PixelRatio.get(), y: 200 * PixelRatio.get()},
  ])

  // A code other than 200 opens no report.
  await takeScreenshot(500)
  expect(screen.queryByText('Wanna talk about it?')).toBeNull()
  let closeDialog = () => {}
  // Holds the window busy for one call, so the test decides when the report may open.
  windowIsFree.mockReturnValueOnce(new Promise((resolve) => (closeDialog = resolve)))
  await takeScreenshot(200)
  expect(screen.queryByText('Wanna talk about it?')).toBeNull()
  await act(async () => closeDialog())
  expect(screen.getByText('Wanna talk about it?')).toBeTruthy()
  expect(screen.getByText('Share')).toBeTruthy()
  await touch()
  // Still the one capture from before the dialog opened.
  expect(captured).toHaveBeenCalledTimes(1)

  fireEvent.press(screen.getByText('Close'))
  expect(screen.queryByText('Wanna talk about it?')).toBeNull()
  expect(feedbackReporter.clearTmpDirectory).toHaveBeenCalled()
})

test('once its time is over, the next screenshot opens nothing and turns it off', async () => {
  const inAMoment = new Date(Date.now() + 300).toISOString()
  await start({isEnabled: true, expires: inAMoment})
  await waitFor(() => expect(mockListeners.size).toBe(1))
  // Waits 400 ms against a limit of 300 ms, so the time has surely run out.
  await act(() => new Promise((done) => setTimeout(done, 400)))
  await takeScreenshot(200)
  expect(screen.queryByText('Wanna talk about it?')).toBeNull()
  // The listener itself is gone, not just the dialog.
  expect(mockListeners.size).toBe(0)
  await touch()
  expect(captured).not.toHaveBeenCalled()
})
