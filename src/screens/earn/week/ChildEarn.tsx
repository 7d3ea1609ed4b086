import {AnimatedScrollView} from '@/components/AnimatedScrollView'
import {PullToRefresh} from '@/platform/refresh'
import {useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {EarnScreenContent} from './EarnScreenContent'
import {useWeekRefresh} from './useWeekRefresh'

/** A child's Earn tab: what the week brings, and the tasks to tick off. */
export const ChildEarn = () => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const refresh = useWeekRefresh(memberId)
  return (
    <AnimatedScrollView refreshControl={<PullToRefresh {...refresh} />}>
      <EarnScreenContent childMemberId={memberId} />
    </AnimatedScrollView>
  )
}
