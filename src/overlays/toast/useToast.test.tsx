/*
 * Runs the toast hook on fake timers and checks which text is shown at chosen moments. Each test
 * builds its own hook with `setUp`, then opens, closes and lets time pass; the sums are written as
 * fade, shown time and fade. Checks just before an end and just after it pin down the duration.
 */
import {Text} from 'react-native'
import {act, renderHook} from '@testing-library/react-native'
import {useToast} from './useToast'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises settle between timers, and `act` applies the state changes
 * before the next check.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
/** A frame or two late is in time. */
const FRAMES = 50

const setUp = () => {
  const {result} = renderHook(() => useToast())
  return {
    open: (text: string) => act(async () => result.current.openToast(<Text>{text}</Text>)),
    close: (onClosed?: () => void) => act(async () => result.current.closeToast(onClosed)),
    shown: () => (result.current.content?.props as {children?: string} | undefined)?.children,
  }
}

test('a toast fades in, stays three seconds and fades out', async () => {
  const {open, shown} = setUp()
  await open('Locked')
  // At 3900 ms the fade-out, which runs from 3500 to 4000 ms, is not over, so the content must
  // still be there.
  await after(500 + 3000 + 400)
  expect(shown()).toBe('Locked')
  await after(100 + FRAMES)
  expect(shown()).toBeUndefined()
})

test('a repeat keeps the first content and gives it three more seconds', async () => {
  const {open, shown} = setUp()
  await open('first')
  await after(500 + 2000)
  await open('second')
  // The repeat came at 2500 ms, so closing moves from 3500 to 5500 ms. Without the extension the
  // toast would be gone by 4000 ms.
  await after(3000)
  expect(shown()).toBe('first')
  await after(500 + FRAMES)
  expect(shown()).toBeUndefined()
})

test('a toast asked for during a fade is shown for its full time', async () => {
  const {open, close, shown} = setUp()
  await open('first')
  await after(200)
  await open('replaces the one that fades in')
  expect(shown()).toBe('replaces the one that fades in')
  await after(1000)
  await close()
  await after(200)
  await open('follows the one that fades out')
  // 300 ms end the running fade-out, 500 ms fade the waiting toast in, and 2900 ms are just short
  // of its three seconds.
  await after(300 + FRAMES + 500 + 2900)
  expect(shown()).toBe('follows the one that fades out')
  await after(100 + 500 + FRAMES)
  expect(shown()).toBeUndefined()
})

test('the end of a close is told once the toast is gone, also when none was shown', async () => {
  const {open, close} = setUp()
  const onClosed = jest.fn()
  await close(onClosed)
  await after(FRAMES)
  expect(onClosed).toHaveBeenCalledTimes(1)

  await open('Locked')
  await after(600)
  await close(onClosed)
  await after(400)
  expect(onClosed).toHaveBeenCalledTimes(1)
  await after(100 + FRAMES)
  expect(onClosed).toHaveBeenCalledTimes(2)
})
