/*
 * Plays ticks, answers and deletions against the hook by rerendering it with new lists, as the
 * store would. Timers are faked, because the resting ends by a timeout of 800 milliseconds.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useSteadyRows} from './useSteadyRows'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('rows stay in their places until nothing is being ticked, and then rest where they have moved', () => {
  const {result, rerender} = renderHook(useSteadyRows, {initialProps: [['bed', 'car', 'dog', 'cat'], []]})
  const rows = () => result.current.rows
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
  expect(result.current.ticking.isResting).toBe(false)

  act(() => result.current.ticking.begin('bed'))
  rerender([['car', 'dog', 'cat'], ['bed']])
  act(() => result.current.ticking.begin('car'))
  rerender([
    ['dog', 'cat'],
    ['bed', 'car'],
  ])
  // The car is still being ticked, so the rows keep the order they had when the first tick began.
  act(() => result.current.ticking.end('bed'))
  expect(rows()).toEqual([['bed', 'car', 'dog', 'cat'], []])

  // The parent deletes one meanwhile: below it the rows move up.
  rerender([['cat'], ['bed', 'car']])
  expect(rows()).toEqual([['bed', 'car', 'cat'], []])
  // The dog's disappearance changed the visible rows, which starts the rest even during a tick.
  expect(result.current.ticking.isResting).toBe(true)
  wait(800)
  expect(result.current.ticking.isResting).toBe(false)

  // Nothing is being ticked any more: the real lists show, and the 800 milliseconds begin anew.
  act(() => result.current.ticking.end('car'))
  expect(rows()).toEqual([['cat'], ['bed', 'car']])
  wait(799)
  expect(result.current.ticking.isResting).toBe(true)
  wait(1)
  expect(result.current.ticking.isResting).toBe(false)
})

// No end is called for the bed; its absence from the lists is enough to release the others.
test('a row that has gone while it was being ticked holds nobody', () => {
  const {result, rerender} = renderHook(useSteadyRows, {initialProps: [['bed', 'car'], []]})
  act(() => result.current.ticking.begin('bed'))
  rerender([[], ['car']])
  expect(result.current.rows).toEqual([[], ['car']])
})
