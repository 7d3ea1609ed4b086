import {useEffect, useEffectEvent, useState} from 'react'
import {afterPaint} from '@/core/afterPaint'
import {useAppDispatch} from '../hooks'
import {statusOf} from '../http/RequestFailure'
import type {AppThunk} from '../types'
import type {Outcome} from './serverAction'

/** One call, or several at once. */
export type Load = () => AppThunk<Promise<Outcome<unknown> | readonly Outcome<unknown>[]>>

interface Options {
  /** Asks again after a failure, less and less often, until everything has come or was refused. */
  insists?: boolean
}

const LONGEST_GAP = 60

/** Refusals that pass: of an old token, a slow line or too many questions. */
const PASSING = [401, 408, 429]

/** What the back end refuses to tell, it refuses the next time, too. */
const isSettled = (outcome: Outcome<unknown>) => {
  if (outcome.ok) return true
  const status = statusOf(outcome.failure)
  return status >= 400 && status < 500 && !PASSING.includes(status)
}

/**
 * Loads what a screen shows, once the screen is drawn, and anew when `what` names something else; nothing while it
 * is empty. `isWaiting` holds until the first answer, `isMissing` until one that is final.
 */
export const useLoadOnOpen = (what: string, load: Load, {insists = false}: Options = {}) => {
  const dispatch = useAppDispatch()
  const [answers, setAnswers] = useState<Record<string, 'missing' | 'there'>>({})

  const reload = async () => {
    const hasCome = [await dispatch(load())].flat().every(isSettled)
    setAnswers((before) => ({...before, [what]: hasCome || before[what] === 'there' ? 'there' : 'missing'}))
    return hasCome
  }
  const ask = useEffectEvent(reload)

  useEffect(() => {
    if (!what) return undefined
    let isOver = false
    let timer: ReturnType<typeof setTimeout>
    const attempt = async (gap: number) => {
      const hasCome = await ask()
      if (hasCome || isOver || !insists) return
      timer = setTimeout(() => attempt(Math.min(gap * 2, LONGEST_GAP)), gap * 1000)
    }
    const callOff = afterPaint(() => void attempt(2))
    return () => {
      isOver = true
      callOff()
      clearTimeout(timer)
    }
  }, [what, insists])

  return {reload, isWaiting: !!what && !answers[what], isMissing: !!what && answers[what] !== 'there'}
}
