/*
 * Checks when the spinner reports its ending, on a fake clock and with an empty animation player,
 * so that nothing but the timing counts.
 */
import {act, render} from '@testing-library/react-native'
import {Spinner} from './Spinner'
import {SPINNER_ANIMATION_DURATION} from './spinnerTiming'

jest.mock('@/platform/lottie', () => ({LottiePlayer: () => null}))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

test('the ending is reported once, after it has played', () => {
  const onLoadingFinish = jest.fn()
  const {rerender} = render(<Spinner onLoadingFinish={onLoadingFinish} />)
  // Without loading there is nothing to end, however long it takes; the check further down covers
  // this stretch too.
  pass(5000)
  rerender(<Spinner isLoading onLoadingFinish={onLoadingFinish} />)
  pass(300)
  rerender(<Spinner onLoadingFinish={onLoadingFinish} />)
  // The ending takes its full time from the moment loading stops, even after a loop of only 300
  // ms.
  pass(SPINNER_ANIMATION_DURATION - 1)
  expect(onLoadingFinish).not.toHaveBeenCalled()
  pass(1)
  pass(5000)
  expect(onLoadingFinish).toHaveBeenCalledTimes(1)
})

test('a spinner that has gone reports nothing', () => {
  const onLoadingFinish = jest.fn()
  const {rerender, unmount} = render(<Spinner isLoading onLoadingFinish={onLoadingFinish} />)
  rerender(<Spinner onLoadingFinish={onLoadingFinish} />)
  unmount()
  pass(5000)
  expect(onLoadingFinish).not.toHaveBeenCalled()
})
