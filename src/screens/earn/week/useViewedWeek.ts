/*
 * Keeps the week on screen as an optional past pay date and falls back to the store's next one.
 * Arrows, swipes or a tab press all have to go through handleScrollTo, which also holds
 * `isAnimating` for a moment. The index is derived from the two dates and not stored, so it can't
 * disagree with them.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Moment} from '@/core/format/dates'
import {EARN_SCREEN_TAB_PRESS} from '@/navigation/tabs/earnTabPress'
import {useMembersReturn} from '@/navigation/tabs/useMembersReturn'
import {selectNextPayoutDate} from '@/store/earn/historySelectors'
import {fetchActiveWeek} from '@/store/earn/weekActions'
import {useAppSelector} from '@/store/hooks'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {weeksBetween} from './weeksBetween'

const WEEK_CHANGE_LOCK = 500

/** One child's week on screen, told by the pay day that closes it. A past one loads itself when it is opened. */
export const useViewedWeek = (childMemberId: string) => {
  const nextPayoutDate = useAppSelector(selectNextPayoutDate)
  /** Absent on the active week, which moves on with the next pay day. */
  const [pastPayoutDate, setPastPayoutDate] = useState<Moment>()
  const [isAnimating, setAnimating] = useState(false)
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined)
  const viewedPayoutDate = pastPayoutDate ?? nextPayoutDate
  const {reload} = useLoadOnOpen(childMemberId, () => fetchActiveWeek(childMemberId), {insists: true})

  const handleScrollTo = (payoutDate: Moment) => {
    // One week before the next pay date gives 1 and is past; 0 or less clears the stored date, so
    // the view follows the store again.
    const isPast = weeksBetween(payoutDate, nextPayoutDate) > 0
    if (!isPast) void reload()
    setPastPayoutDate(isPast ? payoutDate : undefined)
    setAnimating(true)
    // Without this, the timer of an earlier change would end the lock of a later one too soon.
    clearTimeout(lock.current)
    lock.current = setTimeout(() => setAnimating(false), WEEK_CHANGE_LOCK)
  }

  const showActiveWeek = useEffectEvent(() => handleScrollTo(nextPayoutDate))
  useEffect(() => {
    const end = EARN_SCREEN_TAB_PRESS.subscribe(() => showActiveWeek())
    return () => {
      end()
      clearTimeout(lock.current)
    }
  }, [])
  useMembersReturn(() => void reload())

  return {
    viewedPayoutDate,
    nextPayoutDate,
    index: Math.max(0, weeksBetween(viewedPayoutDate, nextPayoutDate)),
    isAnimating,
    handleScrollTo,
  }
}
