/*
 * Follows the loader from being turned on until it has gone, by looking for its "Loading" label
 * while fake timers move on. Most of the checks depend on the hide taking 350 ms, and on a hide
 * that has begun being finished before anything else happens.
 */
import {DeviceEventEmitter, Text} from 'react-native'
import {act, render, renderHook, screen} from '@testing-library/react-native'
import {backButton} from '@/platform/backButton'
import {LONGEST_READING, useReadingLoader} from './useReadingLoader'
import {useZLoader} from './ZLoaderContext'
import {ZLoaderProvider} from './ZLoaderProvider'

// The native driver's stand-in ends every animation at once.
jest.mock('@/platform/nativeDriver', () => ({useNativeDriver: false}))
// Neither draws anything here, as only the label is looked for.
jest.mock('@/platform/blur', () => ({Blur: () => null}))
jest.mock('@/platform/lottie', () => ({LottiePlayer: () => null}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Runs within act, so that what an animation's end changes is rendered while the time passes.
 */
const after = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const isShown = () => screen.queryByLabelText('Loading') !== null
/**
 * The length of the hide, and a little more for the frame on which it ends.
 */
const HIDE = 350 + 50

const setUp = () => {
  const {result} = renderHook(useZLoader, {wrapper: ZLoaderProvider})
  return (isLoading: boolean) => act(() => result.current.setIsLoading(isLoading))
}

test('one off hides the loader, whoever turned it on', async () => {
  const setIsLoading = setUp()
  setIsLoading(true)
  setIsLoading(true)
  expect(isShown()).toBe(true)
  await after(10_000)
  setIsLoading(false)
  // At 300 of 350 ms the overlay is still there; 100 ms later it has gone.
  await after(300)
  expect(isShown()).toBe(true)
  await after(100)
  expect(isShown()).toBe(false)
})

test('nothing beneath it can be reached by a screen reader until it goes', async () => {
  let setIsLoading = (_: boolean) => {}
  const Page = () => {
    ;({setIsLoading} = useZLoader())
    return <Text>Delete Task</Text>
  }
  render(<Page />, {wrapper: ZLoaderProvider})
  // Leaves out whatever lies under a hidden parent, as a screen reader would.
  const isReached = () => screen.queryByText('Delete Task', {includeHiddenElements: false}) !== null
  act(() => setIsLoading(true))
  expect(isReached()).toBe(false)
  await after(1000)
  act(() => setIsLoading(false))
  // The page is freed as soon as the flag is off, though the overlay is still fading.
  expect(isReached()).toBe(true)
  await after(HIDE)
})

test('the back button works below it, and after a while all else does while something is only read', async () => {
  const goBack = jest.fn(() => true)
  backButton.subscribe(goBack)
  renderHook(() => useReadingLoader(true), {wrapper: ZLoaderProvider})
  // The event that React Native sends for Android's back button.
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(goBack).toHaveBeenCalledTimes(1)
  await after(LONGEST_READING - 1000)
  expect(isShown()).toBe(true)
  await after(1000)
  // A step of its own, because the hide only starts once the longest reading time is over.
  await after(HIDE)
  expect(isShown()).toBe(false)
})

test('turned on again while it hides, it comes back and stays', async () => {
  const setIsLoading = setUp()
  setIsLoading(true)
  await after(1000)
  setIsLoading(false)
  await after(100)
  setIsLoading(true)
  // The hide has 250 ms left and is finished first; the loader then comes back, well within these
  // 800 ms.
  await after(2 * HIDE)
  expect(isShown()).toBe(true)
  setIsLoading(false)
  await after(HIDE)
  expect(isShown()).toBe(false)
})

test('on and off again while it hides does not lengthen the hide', async () => {
  const setIsLoading = setUp()
  setIsLoading(true)
  await after(1000)
  setIsLoading(false)
  await after(200)
  setIsLoading(true)
  setIsLoading(false)
  // 200 and 200 ms cover the first hide. Had it started again, it would last until 550 ms.
  await after(200)
  expect(isShown()).toBe(false)
})
