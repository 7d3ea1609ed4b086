/*
 * Shows one child's earnings as a pager of weeks, where index 0 is the active week and higher
 * numbers lie further back. The viewed pay day is the source of truth: the selector's arrows
 * change it, the index is derived from it, and the pager follows. The active week is loaded here
 * and handed down, while a past week loads itself. A press of the tab leads back to the active
 * week and also resets which weeks count as seen.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useNavigation} from '@react-navigation/native'
import {useListsInReach} from '@/components/lists/useListsInReach'
import {ChildNotSignedInCard} from '@/components/notice-cards/ChildNotSignedInCard'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import type {Moment} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {PaddingView} from '@/design-system/components/PaddingView'
import {EARN_SCREEN_TAB_PRESS} from '@/routing/earnTabPress'
import {selectNextPayoutDate, selectEarnScreenData} from '@/store/earn/historySelectors'
import {getPayoutChildResultsForPreviousPayoutDate} from '@/store/earn/taskActions'
import {fetchActiveWeek} from '@/store/earn/weekActions'
import {useAppSelector} from '@/store/hooks'
import {hasChildLoggedIn, isCurrentUserParent, selectHasChildrenWithCard} from '@/store/members/selectors'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {EarnCard} from '../cards/EarnCard'
import {EarningsCard} from '../cards/EarningsCard'
import {TaskListSection} from '../cards/TaskListSection'
import {type WeekProps, ActiveWeek} from './ActiveWeek'
import {ActiveWeekSelector} from './ActiveWeekSelector'
import {WeekPager} from './WeekPager'
import {weeksBetween} from './weeksBetween'

const WEEK_CHANGE_LOCK = 500

/** One child's week on screen, told by the pay day that closes it. A past one loads itself when it is opened. */
const useViewedWeek = (childMemberId: string) => {
  const {isFocused} = useNavigation()
  const nextPayoutDate = useAppSelector(selectNextPayoutDate)
  /** Absent on the active week, which moves on with the next pay day. */
  const [pastPayoutDate, setPastPayoutDate] = useState<Moment>()
  const [isAnimating, setAnimating] = useState(false)
  const [pagerKey, setPagerKey] = useState(0)
  // Kept in a ref so that a later change of week can cancel the timer without causing a render.
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined)
  const viewedPayoutDate = pastPayoutDate ?? nextPayoutDate
  const load = () => fetchActiveWeek(childMemberId)
  const activeWeek = useLoadOnOpen(childMemberId, load)
  const {reload} = activeWeek
  useFreshWhenSeen(['earn'], load)

  const handleScrollTo = (payoutDate: Moment) => {
    const isPast = weeksBetween(payoutDate, nextPayoutDate) > 0
    // Going back to the active week fetches it again.
    if (!isPast) void reload()
    // Storing the active pay day would pin the view to it, and the week would become a past one
    // when the next pay day moves on.
    setPastPayoutDate(isPast ? payoutDate : undefined)
    setAnimating(true)
    // A second change within the 500 milliseconds restarts the lock, so that the first timer can't
    // release it early.
    clearTimeout(lock.current)
    lock.current = setTimeout(() => setAnimating(false), WEEK_CHANGE_LOCK)
  }

  // An effect event sees the latest pay day and pager key, although the subscription below is made
  // once.
  const showActiveWeek = useEffectEvent(() => {
    // Whoever comes from another tab finds it there, and doesn't see it slide in.
    if (pastPayoutDate && !isFocused()) setPagerKey(pagerKey + 1)
    handleScrollTo(nextPayoutDate)
  })
  useEffect(() => {
    const end = EARN_SCREEN_TAB_PRESS.subscribe(() => showActiveWeek())
    return () => {
      end()
      clearTimeout(lock.current)
    }
  }, [])

  return {
    activeWeek,
    viewedPayoutDate,
    nextPayoutDate,
    index: Math.max(0, weeksBetween(viewedPayoutDate, nextPayoutDate)),
    isAnimating,
    pagerKey,
    handleScrollTo,
  }
}

/** What a past week brought, what it didn't, and why. */
const PastWeek = ({childMemberId, week, payoutDate, isSeen}: WeekProps & {payoutDate: Moment}) => {
  // The pay day is a new object at each render, but its formatted text stays equal, which makes it
  // fit to identify the load.
  const results = useLoadOnOpen(payoutDate.format(), () =>
    getPayoutChildResultsForPreviousPayoutDate({memberId: childMemberId, previousPayoutDate: payoutDate}),
  )
  const {doneTaskInstanceIds: done = [], incompleteTaskInstanceIds: incomplete = []} = week
  const [doneInReach, incompleteInReach] = useListsInReach(done, incomplete)
  // The done list stands for the whole result: as long as it is absent, the week counts as not
  // read.
  const place = placeOf(results, !!week.doneTaskInstanceIds)
  const isLoading = place === 'grey' || (results.stage === 'waiting' && !isSeen)
  if (place === 'lost') return <TryAgainCard reload={results.reload} />
  return (
    <>
      <EarningsCard {...week} isLoading={isLoading} />
      {!isLoading && done.length + incomplete.length === 0 ? (
        <Image source="tumbleweed" width={150} height={150} alignSelf="center" mt={20} />
      ) : null}
      {isLoading ? (
        <EarnCard title="DONE" isLoading />
      ) : (
        <>
          <TaskListSection childMemberId={childMemberId} title="DONE" taskInstanceIds={doneInReach} />
          <TaskListSection
            childMemberId={childMemberId}
            title="INCOMPLETE"
            taskInstanceIds={incompleteInReach}
          />
        </>
      )}
    </>
  )
}

/** How long a week has to be in view before it counts as seen. */
const MINIMUM_VIEW_TIME = 2500

/**
 * A week that has been seen keeps its figures while they are fetched again; another one shows placeholders. A press
 * of the tab forgets what was seen.
 */
const useSeenWeeks = (index: number) => {
  // The furthest week that was in view long enough, or -1 for none.
  const [lastSeen, setLastSeen] = useState(-1)
  const [visit, setVisit] = useState(0)

  const begin = useEffectEvent(() => {
    setLastSeen(-1)
    // Restarts the timer below. If the index stayed the same, nothing else would, and the week on
    // screen could not count as seen again.
    setVisit(visit + 1)
  })
  useEffect(() => EARN_SCREEN_TAB_PRESS.subscribe(() => begin()), [])

  useEffect(() => {
    // Keeps the maximum, so returning from week 3 to week 1 doesn't make week 3 unseen.
    const timer = setTimeout(() => setLastSeen((before) => Math.max(before, index)), MINIMUM_VIEW_TIME)
    return () => clearTimeout(timer)
  }, [index, visit])

  // Nearer weeks count along with the furthest: with 2 as the last seen, weeks 0, 1 and 2 are seen
  // and 3 is not.
  return (week: number) => week <= lastSeen
}

const ChildsWeeks = ({childMemberId}: {childMemberId: string}) => {
  const weeks = useAppSelector((state) => selectEarnScreenData(state, childMemberId))
  const {index, nextPayoutDate, activeWeek, pagerKey, ...viewed} = useViewedWeek(childMemberId)
  const isSeen = useSeenWeeks(index)
  // Counts back from the next pay day, on a copy because subtracting changes a moment in place.
  const payoutDateOf = (index: number) => nextPayoutDate.clone().subtract(index, 'weeks')

  return (
    <>
      <ActiveWeekSelector {...viewed} memberId={childMemberId} />
      <WeekPager
        key={pagerKey}
        index={index}
        renderWeek={(index) => {
          // A week that the store doesn't have yet becomes an empty one, whose absent lists read
          // as not known.
          const week = {childMemberId, week: weeks[index] ?? {}, isSeen: isSeen(index)}
          return index === 0 ? (
            <ActiveWeek {...week} loading={activeWeek} />
          ) : (
            <PastWeek {...week} payoutDate={payoutDateOf(index)} />
          )
        }}
      />
      <PaddingView factor={2} />
    </>
  )
}

/** One child's earnings, week by week. */
export const EarnScreenContent = ({childMemberId}: {childMemberId: string}) => {
  const hasSignedIn = useAppSelector((state) => hasChildLoggedIn(state, childMemberId))
  const isParent = useAppSelector(isCurrentUserParent)
  const hasChildren = useAppSelector(selectHasChildrenWithCard)
  if (!hasSignedIn) return <ChildNotSignedInCard />
  if (isParent && !hasChildren)
    return (
      <Box mx={20}>
        <NoActivityCard />
      </Box>
    )
  // The key gives each child a fresh start: the viewed week, the seen weeks and the timers don't
  // carry over from one to the next.
  return childMemberId ? <ChildsWeeks key={childMemberId} childMemberId={childMemberId} /> : null
}
