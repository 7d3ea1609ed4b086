/*
 * Puts the chosen child's week into a scroll view that works together with the carousel header
 * above it. The header's wrapper supplies the child's id, takes the scroll offset, and can ask for
 * a return to the top. Upcoming payments are loaded here, beside the week that the content loads
 * for itself.
 */
import {useRef} from 'react'
import type {ScrollView} from 'react-native'
import {AnimatedScrollView} from '@/components/AnimatedScrollView'
import {
  withChildrenCarouselHeader,
  type CarouselScreenProps,
} from '@/components/carousel-header/withChildrenCarouselHeader'
import {Box} from '@/design-system/components/Box'
import {PullToRefresh} from '@/platform/refresh'
import {fetchUpcomingPayments} from '@/store/earn/allowanceActions'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {InsufficientFundsMessage} from '../payday/InsufficientFundsMessage'
import {EarnScreenContent} from './EarnScreenContent'
import {useWeekRefresh} from './useWeekRefresh'

/** A parent's Earn tab: the week of the child chosen above it. */
export const ParentEarnScreen = withChildrenCarouselHeader(
  ({selectedChildMemberId, getScrollViewOffset, useExpandCarouselHeader}: CarouselScreenProps) => {
    const scroll = useRef<ScrollView>(null)
    const refresh = useWeekRefresh(selectedChildMemberId)
    // The name holds no child id, so this load is not tied to the child chosen.
    useLoadOnOpen('upcoming payments', fetchUpcomingPayments)
    useFreshWhenSeen(['upcoming', 'earn'], fetchUpcomingPayments)
    // This prop is a hook, so it must be called at each render and outside of conditions. The ref
    // is empty until the scroll view is mounted, which the optional call allows for.
    useExpandCarouselHeader(() => scroll.current?.scrollTo({y: 0, animated: true}))

    return (
      <AnimatedScrollView
        ref={scroll}
        onScroll={getScrollViewOffset}
        refreshControl={<PullToRefresh {...refresh} />}
      >
        <Box mx={20}>
          <InsufficientFundsMessage />
        </Box>
        <EarnScreenContent childMemberId={selectedChildMemberId} />
      </AnimatedScrollView>
    )
  },
)
