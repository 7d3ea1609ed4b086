/*
 * Drives the hook through marking, showing and hiding, and counts how often it loads. The screen's
 * visibility is a mocked flag, and the doubt counts live in the module of `markStale`, so they
 * carry over from test to test while each `open` starts a new hook.
 */
import {useState} from 'react'
import {act, renderHook} from '@testing-library/react-native'
import {storeAfter, storeWrapper} from '../testing/renderWithStore'
import type {Outcome} from './serverAction'
import {markStale} from './stale'
import {useFreshWhenSeen} from './useFreshWhenSeen'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names start with `mock`.
 */
let mockIsSeen = false
jest.mock('@react-navigation/native', () => ({useIsFocused: () => mockIsSeen}))

const failure = new TypeError('Network request failed')
const lost: Outcome = {ok: false, error: failure, failure}

const open = () => {
  const answers: Outcome[] = []
  const load = jest.fn(() => async () => answers.shift() ?? {ok: true as const, value: undefined})
  const {result} = renderHook(
    () => {
      // Changing the flag notifies nobody, so `show` forces a render for the hook to read it.
      const [, draw] = useState(0)
      useFreshWhenSeen(['money', 'family'], load)
      return () => draw((count) => count + 1)
    },
    {wrapper: storeWrapper(storeAfter())},
  )
  const show = async (isSeen: boolean) => {
    mockIsSeen = isSeen
    await act(async () => result.current())
    await pass(100)
  }
  return {answers, load, show}
}
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(() => {
  jest.useFakeTimers()
  mockIsSeen = false
})

test('what was marked is read once, when it is next seen', async () => {
  const {load, show} = open()
  act(() => markStale('money', 'earn'))
  await pass(100)
  expect(load).toHaveBeenCalledTimes(0)
  await show(true)
  await show(false)
  await show(true)
  expect(load).toHaveBeenCalledTimes(1)
  act(() => markStale('requests'))
  await pass(100)
  expect(load).toHaveBeenCalledTimes(1)
  act(() => markStale('family'))
  await pass(100)
  expect(load).toHaveBeenCalledTimes(2)
})

test('without an answer it stays marked, also for the next visit', async () => {
  const {answers, load, show} = open()
  answers.push(lost, lost)
  act(() => markStale('money'))
  await show(true)
  await pass(1000)
  // The first attempt fails and the second follows a second later. Hiding the screen then empties
  // `what`, and the effect's cleanup clears the timer of the third.
  expect(load).toHaveBeenCalledTimes(2)
  await show(false)
  await pass(60_000)
  expect(load).toHaveBeenCalledTimes(2)
  await show(true)
  expect(load).toHaveBeenCalledTimes(3)
  await pass(60_000)
  expect(load).toHaveBeenCalledTimes(3)
})

test('a screen that opens later reads it once, too', async () => {
  markStale('money')
  const {load, show} = open()
  await show(true)
  await show(false)
  await show(true)
  expect(load).toHaveBeenCalledTimes(1)
})
