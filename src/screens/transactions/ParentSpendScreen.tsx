import {useEffect, useRef} from 'react'
import {Platform, ScrollView, StyleSheet} from 'react-native'
import {
  withChildrenCarouselHeader,
  type CarouselScreenProps,
} from '@/components/carousel-header/withChildrenCarouselHeader'
import type {LongListHandle} from '@/components/lists/LongList'
import {ChildNotSignedInCard} from '@/components/notice-cards/ChildNotSignedInCard'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {placeholderWeek, TransactionWeekList} from '@/components/transactions/TransactionWeekList'
import {useRefresh} from '@/core/hooks/useRefresh'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useAppSelector} from '@/store/hooks'
import {getMembers} from '@/store/members/actions'
import {getChildTransactionsIds, hasChildLoggedIn} from '@/store/members/selectors'
import {UserType} from '@/store/members/types'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {getTransactionsByMemberId} from '@/store/transactions/actions'
import {selectChildTransactionsByPeriod} from '@/store/transactions/selectors'
import type {AppThunk} from '@/store/types'

const PLACEHOLDER = [placeholderWeek(3)]
const PARAGRAPHS = [
  "When your child spends money you'll be able to see and react to their transactions here.",
  'A strong financial foundation begins with good, positive conversations.',
]

/** The balance on the child’s card has to match the purchases below it. */
const loadSpending = (memberId: string) => (dispatch: Parameters<AppThunk>[0]) =>
  Promise.all([dispatch(getTransactionsByMemberId(memberId)), dispatch(getMembers())])

const ParentSpendScreenBody = ({
  selectedChildMemberId: memberId,
  getScrollViewOffset,
  useExpandCarouselHeader,
}: CarouselScreenProps) => {
  const list = useRef<LongListHandle>(null)
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, memberId))
  const weeks = useAppSelector((state) => selectChildTransactionsByPeriod(state, memberId))
  const isKnown = useAppSelector((state) => !!getChildTransactionsIds(state, memberId))
  const spending = useLoadOnOpen(memberId, () => loadSpending(memberId))
  const place = placeOf(spending, isKnown)
  const refresh = useRefresh(spending.reload)
  // News that come by themselves must not take the list from under a reader's eyes.
  const isSkeleton = place === 'grey' || (isKnown && refresh.refreshing)
  useExpandCarouselHeader(() => list.current?.scrollToTop({animated: true}))
  useEffect(() => {
    if (Platform.OS === 'ios') layoutAnimation.animateNext()
  }, [memberId])

  if (!hasLoggedIn) {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.notice}>
        <ChildNotSignedInCard />
      </ScrollView>
    )
  }
  return (
    <TransactionWeekList
      ref={list}
      sections={isSkeleton ? PLACEHOLDER : weeks}
      isSkeleton={isSkeleton}
      userType={UserType.Parent}
      bandColor="lightGrey"
      empty={
        place === 'lost' ? (
          <TryAgainCard reload={spending.reload} />
        ) : (
          <NoActivityCard source="noTransactions" paragraphs={PARAGRAPHS} />
        )
      }
      refresh={refresh}
      onScroll={getScrollViewOffset}
      scrollsToTop={false}
      sides={20}
      contentContainerStyle={styles.list}
      style={styles.page}
    />
  )
}

/** What one child has spent; the header's cards choose the child. */
export const ParentSpendScreen = withChildrenCarouselHeader(ParentSpendScreenBody)

const styles = StyleSheet.create({
  page: {width: '100%'},
  notice: {padding: 20},
  list: {paddingVertical: 20},
})
