/*
 * Checks with fake timers when queued tasks run: after every interaction has ended, one per timer,
 * and despite a task that throws. The queue's state belongs to the module, so each test must end
 * what it begins.
 */
import {Animated} from 'react-native'
import {animate, beginInteraction, runAfterInteractions} from './queue'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a task waits for the last of several interactions', () => {
  const task = jest.fn()
  const endFirst = beginInteraction()
  const endSecond = beginInteraction()
  runAfterInteractions(task)

  endFirst()
  // Ending the same interaction twice must count once, or the second would no longer hold the task
  // back.
  endFirst()
  jest.runAllTimers()
  expect(task).not.toHaveBeenCalled()

  endSecond()
  jest.runAllTimers()
  expect(task).toHaveBeenCalledTimes(1)
})

test('a task never runs at once, and a cancelled one not at all', () => {
  const task = jest.fn()
  const cancelled = jest.fn()
  runAfterInteractions(task)
  runAfterInteractions(cancelled).cancel()
  expect(task).not.toHaveBeenCalled()
  jest.runAllTimers()
  expect(task).toHaveBeenCalled()
  expect(cancelled).not.toHaveBeenCalled()
})

test('what one task begins holds up the next, and a failing task does not', () => {
  const last = jest.fn()
  let end = () => {}
  runAfterInteractions(() => {
    end = beginInteraction()
    throw new Error('failed')
  })
  runAfterInteractions(last)

  // The error leaves through the timer. The next timer was set before the task ran, but finds the
  // new interaction and gives up; only `end()` sets another.
  expect(() => jest.runAllTimers()).toThrow('failed')
  jest.runAllTimers()
  expect(last).not.toHaveBeenCalled()
  end()
  jest.runAllTimers()
  expect(last).toHaveBeenCalled()
})

test('an animation that is stopped has ended, too', () => {
  const task = jest.fn()
  const done = jest.fn()
  const value = new Animated.Value(0)
  animate(Animated.timing(value, {toValue: 1, duration: 60_000, useNativeDriver: false}), done)
  runAfterInteractions(task)
  jest.advanceTimersByTime(1000)
  expect(task).not.toHaveBeenCalled()

  value.stopAnimation()
  // Stopping ends the interaction at once, yet the task still waits for its zero-delay timer.
  jest.advanceTimersByTime(1)
  expect(done).toHaveBeenCalledWith(expect.objectContaining({finished: false}))
  expect(task).toHaveBeenCalled()
})
