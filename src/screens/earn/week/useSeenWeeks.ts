import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {EARN_SCREEN_TAB_PRESS} from '@/navigation/tabs/earnTabPress'

/** How long a week has to be in view before it counts as seen. */
const MINIMUM_VIEW_TIME = 2500

/**
 * A week that has been seen keeps its figures while they are fetched again; another one shows placeholders. A press
 * of the tab forgets what was seen.
 */
export const useSeenWeeks = (index: number) => {
  const [lastSeen, setLastSeen] = useState(-1)
  const [visit, setVisit] = useState(0)
  const reported = useRef(0)

  const begin = useEffectEvent(() => {
    setLastSeen(-1)
    setVisit(visit + 1)
  })
  useEffect(() => EARN_SCREEN_TAB_PRESS.subscribe(() => begin()), [])

  useEffect(() => {
    const timer = setTimeout(() => {
      // The week that went out of view meanwhile counts, too.
      setLastSeen(Math.max(index, reported.current))
      reported.current = index
    }, MINIMUM_VIEW_TIME)
    return () => clearTimeout(timer)
  }, [index, visit])

  return (week: number) => week <= lastSeen
}
