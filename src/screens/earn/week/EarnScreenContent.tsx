import {View} from 'react-native'
import {ChildNotSignedInCard} from '@/components/notice-cards/ChildNotSignedInCard'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {useSideSwipe} from './useSideSwipe'
import {Box} from '@/design-system/components/Box'
import {PaddingView} from '@/design-system/components/PaddingView'
import {selectEarnScreenData} from '@/store/earn/historySelectors'
import {useAppSelector} from '@/store/hooks'
import {hasChildLoggedIn, isCurrentUserParent, selectHasChildrenWithCard} from '@/store/members/selectors'
import {ActiveWeek} from './ActiveWeek'
import {ActiveWeekSelector} from './ActiveWeekSelector'
import {PastWeek} from './PastWeek'
import {useSeenWeeks} from './useSeenWeeks'
import {useViewedWeek} from './useViewedWeek'
import {WeekPager} from './WeekPager'

const ChildsWeeks = ({childMemberId}: {childMemberId: string}) => {
  const weeks = useAppSelector((state) => selectEarnScreenData(state, childMemberId))
  const {index, nextPayoutDate, ...viewed} = useViewedWeek(childMemberId)
  const isSeen = useSeenWeeks(index)
  const payoutDateOf = (index: number) => nextPayoutDate.clone().subtract(index, 'weeks')
  const swipe = useSideSwipe((to) => {
    const next = to === 'left' ? index - 1 : index + 1
    if (weeks[next] && !viewed.isAnimating) viewed.handleScrollTo(payoutDateOf(next))
  })

  return (
    <>
      <ActiveWeekSelector {...viewed} memberId={childMemberId} />
      <View {...swipe}>
        <WeekPager
          index={index}
          renderWeek={(index) => {
            const Week = index === 0 ? ActiveWeek : PastWeek
            return (
              <Week
                childMemberId={childMemberId}
                week={weeks[index] ?? {}}
                payoutDate={payoutDateOf(index)}
                isSeen={isSeen(index)}
              />
            )
          }}
        />
      </View>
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
  return childMemberId ? <ChildsWeeks key={childMemberId} childMemberId={childMemberId} /> : null
}
