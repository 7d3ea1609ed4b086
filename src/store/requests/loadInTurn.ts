import {statusOf} from '../http/RequestFailure'
import {countSignOuts} from '../http/tokens'
import type {AppThunk} from '../types'
import type {Outcome} from './serverAction'

export type Load = () => AppThunk<Promise<Outcome<unknown> | readonly Outcome<unknown>[]>>

const isOutOfTurn = (outcome: Outcome<unknown>) => !outcome.ok && statusOf(outcome.failure) === 401

/**
 * Loads several things at once. With an old token only the first of them is repeated once it is renewed, and half of
 * the news beside half of the old figures is wrong: they are asked for again, which waits for the new token.
 */
export const loadInTurn =
  (load: Load): AppThunk<Promise<readonly Outcome<unknown>[]>> =>
  async (dispatch) => {
    const ask = async () => [await dispatch(load())].flat()
    const signOutsBefore = countSignOuts()
    const outcomes = await ask()
    if (!outcomes.some(isOutOfTurn)) return outcomes
    return countSignOuts() === signOutsBefore ? ask() : outcomes
  }
