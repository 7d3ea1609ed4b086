import {useEffect, useEffectEvent, useState} from 'react'
import {afterPaint} from '@/core/afterPaint'
import {useAppDispatch} from '../hooks'
import type {AppThunk} from '../types'
import type {Outcome} from './serverAction'

/** One call, or several at once. */
export type Load = () => AppThunk<Promise<Outcome<unknown> | readonly Outcome<unknown>[]>>

interface Options {
  /** Off where the screen itself tells of the first failure. */
  insists?: boolean
}

/** Seconds before each new attempt; the last of them before all that follow. */
const PAUSES = [1, 2, 4, 8, 60]
/** How long people wait for a reading, however long its calls take. */
const PATIENCE = 17_000

/** How far a reading has come. It never goes back: what was read once is known. */
const STAGES = ['waiting', 'failing', 'late', 'there'] as const
type Stage = (typeof STAGES)[number]

export interface Loading {
  stage: Stage
  /** Ends with an answer or a failure, or when people have waited long enough. */
  reload: () => Promise<unknown>
}

/**
 * What stands in a place that a reading fills: whatever the store holds, also when it can't be read again; grey until
 * an answer says what there is, or that there is nothing; and a `TryAgainCard` when that takes too long.
 */
export const placeOf = ({stage}: Pick<Loading, 'stage'>, isKnown = false): 'known' | 'grey' | 'lost' => {
  if (isKnown || stage === 'there') return 'known'
  return stage === 'late' ? 'lost' : 'grey'
}

/**
 * Loads what a screen shows, once the screen is drawn, and anew when `what` names something else; nothing while it
 * is empty. What fails is asked for again, less and less often.
 */
export const useLoadOnOpen = (what: string, load: Load, {insists = true}: Options = {}): Loading => {
  const dispatch = useAppDispatch()
  const [stages, setStages] = useState<Record<string, Stage>>({})

  const note = (stage: Stage) =>
    setStages((before) =>
      STAGES.indexOf(stage) > STAGES.indexOf(before[what] ?? 'waiting') ? {...before, [what]: stage} : before,
    )
  const read = async () => {
    const hasCome = [await dispatch(load())].flat().every(({ok}) => ok)
    note(hasCome ? 'there' : 'failing')
    return hasCome
  }
  const ask = useEffectEvent(read)
  const giveUp = useEffectEvent(() => note('late'))

  useEffect(() => {
    if (!what) return undefined
    let isOver = false
    let timer: ReturnType<typeof setTimeout>
    const patience = setTimeout(() => giveUp(), PATIENCE)
    const attempt = async (earlier: number) => {
      if ((await ask()) || isOver || !insists) return
      timer = setTimeout(() => attempt(earlier + 1), (PAUSES[earlier] ?? PAUSES.at(-1)!) * 1000)
    }
    const callOff = afterPaint(() => void attempt(0))
    return () => {
      isOver = true
      callOff()
      clearTimeout(patience)
      clearTimeout(timer)
    }
  }, [what, insists])

  return {
    stage: what ? (stages[what] ?? 'waiting') : 'there',
    reload: () => Promise.race([read(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]),
  }
}
