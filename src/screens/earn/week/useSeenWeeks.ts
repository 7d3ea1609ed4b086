import {useEffect, useEffectEvent, useState} from 'react'
import {EARN_SCREEN_TAB_PRESS} from '@/navigation/tabs/earnTabPress'
import {useAppSelector} from '@/store/hooks'
import {selectIsWeekLoading} from './useWeekRefresh'

/** How long a week has to be in view before it counts as seen. */
const MINIMUM_VIEW_TIME = 2500

/**
 * A week that has been seen keeps its figures while they are fetched again; another one shows placeholders. A press
 * of the tab forgets what was seen.
 */
export const useSeenWeeks = (index: number) => {
  const [lastSeen, setLastSeen] = useState(-1)
  const [visit, setVisit] = useState(0)
  const isLoading = useAppSelector(selectIsWeekLoading)

  const begin = useEffectEvent(() => {
    setLastSeen(-1)
    setVisit(visit + 1)
  })
  useEffect(() => EARN_SCREEN_TAB_PRESS.subscribe(() => begin()), [])

  useEffect(() => {
    // Nobody has seen figures that are still on their way.
    if (isLoading) return undefined
    const timer = setTimeout(() => setLastSeen((before) => Math.max(before, index)), MINIMUM_VIEW_TIME)
    return () => clearTimeout(timer)
  }, [index, visit, isLoading])

  return (week: number) => week <= lastSeen
}
