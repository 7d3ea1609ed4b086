import {watchSignOut} from '../http/tokens'
import type {AppThunk} from '../types'
import {fateOf} from './fate'
import {lookFor} from './lookFor'
import {orderOf} from './unsettled'

export interface Change<Value, Before> {
  /** Tells it from other changes, and holds nothing secret. */
  name: string
  /** How things stand, where the change itself doesn't tell new from old. */
  before?: Before
  /** Nothing when the change isn't there; fails when that can't be found out. */
  look: (before: Before) => Promise<{value: Value} | undefined>
  pauses?: number[]
}

/** Whoever tries again does so within minutes. Later an old doubt would answer for a new change. */
const LONGEST_DOUBT = 10 * 60_000

/**
 * Sends a change that nobody wants twice. When its answer is lost, what is found at the back end is the answer; until
 * something is, the same change looks first.
 */
export const changeOnce =
  <Value, Before = undefined>(
    {name, before, look, pauses}: Change<Value, Before>,
    send: () => Promise<Value>,
  ): AppThunk<Promise<Value>> =>
  async (_dispatch, getState) => {
    const order = orderOf(getState(), name)
    const isDoubtful = !!order.earlier && Date.now() - order.earlier.since < LONGEST_DOUBT
    const known = (isDoubtful ? order.earlier?.before : before) as Before
    const lookOnce = () => look(known)
    const done = isDoubtful ? await lookOnce() : undefined
    if (done) {
      order.settle()
      return done.value
    }
    order.remember(known)
    const checkSession = watchSignOut()
    try {
      const value = await send()
      order.settle()
      return value
    } catch (failure) {
      const isRefused = fateOf(failure) === 'refused'
      // The back end may refuse it just because the one before has been done after all.
      const found = isRefused
        ? isDoubtful && (await lookOnce().catch(() => undefined))
        : await lookFor(lookOnce, checkSession, pauses)
      if (found || isRefused) order.settle()
      if (!found) throw failure
      return found.value
    }
  }
