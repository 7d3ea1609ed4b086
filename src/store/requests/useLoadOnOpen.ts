import {useEffect, useEffectEvent, useState} from 'react'
import {afterPaint} from '@/core/afterPaint'
import {useAppDispatch} from '../hooks'
import {fateOf} from '../orders/fate'
import type {AppThunk} from '../types'
import type {Outcome} from './serverAction'

/** One call, or several at once. */
export type Load = () => AppThunk<Promise<Outcome<unknown> | readonly Outcome<unknown>[]>>

interface Options {
  /** Off where the screen itself tells of the first failure. */
  insists?: boolean
}

/** Seconds before each new attempt. */
const PAUSES = [1, 2, 4]
/** For what still hasn't come; what is refused by then is asked for only by people. */
const LATER = 60

const hasCome = (outcomes: readonly Outcome<unknown>[]) => outcomes.every(({ok}) => ok)
const isRefused = (outcomes: readonly Outcome<unknown>[]) =>
  outcomes.some((outcome) => !outcome.ok && fateOf(outcome.failure) === 'refused')

export interface Loading {
  reload: () => Promise<unknown>
  /** Until the first answer or failure. */
  isWaiting: boolean
  /** Until an answer: only that says that there is nothing. */
  isMissing: boolean
  /** It hasn't come for a while: its place offers to try again, see `TryAgainCard`. */
  isLost: boolean
}

/** What a page loads side by side, reloaded and tried again as one. */
export const together = (...loadings: Loading[]) => ({
  reload: () => Promise.all(loadings.map(({reload}) => reload())),
  isLost: loadings.some(({isLost}) => isLost),
})

/**
 * Loads what a screen shows, once the screen is drawn, and anew when `what` names something else; nothing while it
 * is empty. What fails is asked for again, less and less often.
 */
export const useLoadOnOpen = (what: string, load: Load, {insists = true}: Options = {}): Loading => {
  const dispatch = useAppDispatch()
  const [answers, setAnswers] = useState<Record<string, 'missing' | 'lost' | 'there'>>({})

  const note = (answer: 'missing' | 'lost' | 'there') =>
    setAnswers((before) => {
      const isNews = answer === 'there' || !before[what] || (answer === 'lost' && before[what] === 'missing')
      return isNews ? {...before, [what]: answer} : before
    })
  const reload = async () => {
    const outcomes = [await dispatch(load())].flat()
    note(hasCome(outcomes) ? 'there' : 'missing')
    return outcomes
  }
  const ask = useEffectEvent(reload)
  const giveUp = useEffectEvent(() => note('lost'))

  useEffect(() => {
    if (!what) return undefined
    let isOver = false
    let timer: ReturnType<typeof setTimeout>
    const attempt = async (earlier: number) => {
      const outcomes = await ask()
      if (hasCome(outcomes) || isOver) return
      const isLost = !insists || earlier >= PAUSES.length
      if (isLost) giveUp()
      if (!insists || (isLost && isRefused(outcomes))) return
      timer = setTimeout(() => attempt(earlier + 1), (PAUSES[earlier] ?? LATER) * 1000)
    }
    const callOff = afterPaint(() => void attempt(0))
    return () => {
      isOver = true
      callOff()
      clearTimeout(timer)
    }
  }, [what, insists])

  const answer = answers[what]
  return {
    reload,
    isWaiting: !!what && !answer,
    isMissing: !!what && answer !== 'there',
    isLost: !!what && answer === 'lost',
  }
}
