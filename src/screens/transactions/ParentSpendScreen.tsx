import {useEffect, useRef, useState} from 'react'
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
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getChildTransactionsIds, hasChildLoggedIn} from '@/store/members/selectors'
import {UserType} from '@/store/members/types'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {getTransactionsByMemberId} from '@/store/transactions/actions'
import {selectChildTransactionsByPeriod} from '@/store/transactions/selectors'
import type {AppThunk} from '@/store/types'

const PLACEHOLDER = [placeholderWeek(3)]
const PARAGRAPHS = [
  "When your child spends money you'll be able to see and react to their transactions here.",
  'A strong financial foundation begins with good, positive conversations.',
]

const ParentSpendScreenBody = ({
  selectedChildMemberId: memberId,
  getScrollViewOffset,
  useExpandCarouselHeader,
}: CarouselScreenProps) => {
  const dispatch = useAppDispatch()
  const list = useRef<LongListHandle>(null)
  const hasLoggedIn = useAppSelector((state) => hasChildLoggedIn(state, memberId))
  const weeks = useAppSelector((state) => selectChildTransactionsByPeriod(state, memberId))
  // Only what this screen asks for: news that come by themselves must not take the list from under a reader's eyes.
  const [running, setRunning] = useState(0)
  const isLoading = running > 0

  const load = () => async (dispatch: Parameters<AppThunk>[0]) => {
    setRunning((count) => count + 1)
    const outcome = await dispatch(getTransactionsByMemberId(memberId))
    setRunning((count) => count - 1)
    return outcome
  }
  const spending = useLoadOnOpen(memberId, load)
  const isUnknown = useAppSelector((state) => !getChildTransactionsIds(state, memberId)) && spending.isMissing
  const isLost = isUnknown && spending.isLost
  const {connector, data = PLACEHOLDER} = useSkeletonData(
    {
      realData: weeks,
      placeHolderData: PLACEHOLDER,
      isLoadingPredicate: () => !isLost && (isLoading || isUnknown),
    },
    [isLoading, isUnknown, isLost],
  )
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
      sections={data}
      isSkeleton={connector}
      userType={UserType.Parent}
      bandColor="lightGrey"
      empty={
        isLost ? (
          <TryAgainCard reload={spending.reload} />
        ) : (
          <NoActivityCard source="noTransactions" paragraphs={PARAGRAPHS} />
        )
      }
      refresh={{refreshing: isLoading, onRefresh: () => void dispatch(load())}}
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
