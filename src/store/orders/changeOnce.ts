import {network} from '@/platform/network'
import {statusOf} from '../http/RequestFailure'
import {watchSignOut} from '../http/tokens'
import {getCurrentUserMemberId} from '../members/selectors'
import {markStale, type Part} from '../requests/stale'
import type {AppThunk} from '../types'
import {CalledOff, fateOf, NotSent, type Answer} from './fate'
import {lookFor} from './lookFor'

/** Whether something may go out again that wasn't found, but may still be done: whoever wants it is asked. */
export interface MayRepeat {
  (): Promise<Answer>
  /** Whether the end reaches anybody: a page may be left when an answer takes too long. */
  isThere?: () => boolean
}

/** Asks nobody. */
export const onceNotFound: MayRepeat = async () => 'yes'

export interface Change<Value, Before> {
  /** Tells it from other changes, and holds nothing secret. */
  name: string
  /** How things stand, where the change itself doesn't tell new from old. */
  before?: Before
  /** Nothing when the change isn't there; fails when that can't be found out. */
  look: (before: Before) => Promise<{value: Value} | undefined>
  pauses?: number[]
  /** What the change shows in, and may be out of date when its end stays unknown. */
  parts?: Part[]
  /** For what does harm when it is done twice. All else goes out without a delay, however often it is tried. */
  mayRepeat?: MayRepeat
}

interface Doubt {
  before: unknown
  since: number
}

/** Changes that nobody knows the end of. */
const doubts = new Map<string, Doubt>()

/** Whoever tries again does so within minutes. Later an old doubt would answer for a new change. */
const LONGEST_DOUBT = 10 * 60_000

const AT_ONCE = [0]

/** What fails on a device that had no network before and after can't have gone out. */
const sendOverNetwork = async <Value>(send: () => Promise<Value>) => {
  const wasMissing = network.isMissing()
  try {
    return await send()
  } catch (failure) {
    if (!statusOf(failure) && (await wasMissing) && (await network.isMissing()))
      throw new NotSent('There is no network')
    throw failure
  }
}

/**
 * Sends a change whose answer may be lost: what is found at the back end is the answer then. Until something is, the
 * same change is looked for before it is sent again, if it must not be done twice.
 */
export const changeOnce =
  <Value, Before = undefined>(
    {name, before, look, pauses, parts = [], mayRepeat}: Change<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  async (_dispatch, getState) => {
    const key = `${getCurrentUserMemberId(getState())} ${name}`
    const doubt = doubts.get(key)
    const earlier = doubt && Date.now() - doubt.since < LONGEST_DOUBT ? doubt : undefined
    const known = (earlier ? earlier.before : before) as Before
    const checkSession = watchSignOut()
    const find = (after?: number[]) => lookFor(() => look(known), checkSession, after)
    /** Whoever has left without the answer may send the same again, and finds this one then. */
    const settle = () => {
      if (mayRepeat?.isThere?.() !== false) doubts.delete(key)
    }

    if (earlier && mayRepeat) {
      const done = await find(AT_ONCE)
      if (done) {
        doubts.delete(key)
        return done.value
      }
      checkSession()
      const answer = await mayRepeat()
      if (answer !== 'yes') throw new CalledOff(answer)
    }
    doubts.set(key, {before: known, since: Date.now()})
    try {
      const value = await sendOverNetwork(send)
      settle()
      return value
    } catch (failure) {
      const fate = fateOf(failure)
      if (fate === 'not sent') {
        if (earlier) doubts.set(key, earlier)
        else doubts.delete(key)
        throw failure
      }
      const isRefused = fate === 'refused'
      // The back end may refuse it just because the one before has been done after all.
      const found = isRefused ? earlier && (await find(AT_ONCE)) : await find(pauses)
      if (isRefused) doubts.delete(key)
      else if (found) settle()
      else markStale(...parts)
      if (!found) throw failure
      return found.value
    }
  }
