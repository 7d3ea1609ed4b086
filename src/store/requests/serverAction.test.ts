/*
 * Holds back the answer of a tracked call until LONGEST_CHANGE has passed on a fake clock, then
 * compares the outcome and the order of the dispatched phases for a harmless and another change.
 */
import type {AppDispatch} from '../types'
import {LONGEST_CHANGE, track} from './serverAction'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const change = async (isHarmless: boolean) => {
  const told: string[] = []
  let answer = () => {}
  const dispatch = ({type}: {type: string}) => told.push(type)
  const outcome = track(
    dispatch as unknown as AppDispatch,
    {type: 'CHILDREN/CANCEL_CHILD_INVITE', isHarmless},
    () => new Promise<void>((done) => (answer = done)),
    () => ({payload: {memberId: 'leo'}}),
  )
  await jest.advanceTimersByTimeAsync(LONGEST_CHANGE)
  answer()
  // The text after the last underscore is the phase: CHILDREN/CANCEL_CHILD_INVITE_START becomes
  // START.
  return {ok: (await outcome).ok, told: told.map((type) => type.split('_').at(-1))}
}

test('what can simply be done again has failed without an answer in time; that it was done still shows', async () => {
  expect(await change(true)).toEqual({ok: false, told: ['START', 'ERROR', 'SUCCESS']})
  expect(await change(false)).toEqual({ok: true, told: ['START', 'SUCCESS']})
})
