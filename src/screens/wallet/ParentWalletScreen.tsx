import {useState} from 'react'
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native'
import {CardOption} from '@/components/cards/CardOption'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {UpcomingPayments} from '@/components/transactions/UpcomingPayments'
import {ZuntoTransactionList} from '@/components/transactions/ZuntoTransactionList'
import {ZuntoCard} from '@/components/ZuntoCard'
import {formatSum} from '@/core/format/money'
import {useRefresh} from '@/core/hooks/useRefresh'
import {Box} from '@/design-system/components/Box'
import type {CardProps} from '@/design-system/components/Card'
import {Divider} from '@/design-system/components/Divider'
import {Icon} from '@/design-system/components/Icon'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {metrics} from '@/design-system/theme/metrics'
import {navigate} from '@/routing/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {updateCardBalance} from '@/store/cards/actions'
import {getBalance} from '@/store/cards/selectors'
import {fetchUpcomingPayments} from '@/store/earn/allowanceActions'
import {selectUpcomingPayments} from '@/store/earn/upcomingSelectors'
import {useAppSelector} from '@/store/hooks'
import {getInteracLoadRequests} from '@/store/interac/actions'
import {interacStatusMap} from '@/store/interac/interacStatus'
import {selectPendingInteracLoadRequests} from '@/store/interac/selectors'
import type {InteracLoadRequest} from '@/store/interac/types'
import {sortedChildrenWithActiveCard, getCurrentUserMemberId} from '@/store/members/selectors'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {placeOf, useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {getTransactionsByMemberId} from '@/store/transactions/actions'
import {getParentTransactions} from '@/store/transactions/selectors'
import type {AppThunk} from '@/store/types'

interface PendingTransactionsProps extends Omit<CardProps, 'children'> {
  interacLoadRequests: readonly InteracLoadRequest[]
  onPress?: (requestId: string) => void
}

/** The money that somebody was asked for and that hasn't come yet. */
const PendingTransactions = ({interacLoadRequests, onPress, ...card}: PendingTransactionsProps) => (
  <ZuntoCard p={20} pb={10} {...card}>
    <Text variant="body1-bold" accessibilityRole="header" textAlign="center">
      PENDING TRANSACTIONS
    </Text>
    {interacLoadRequests.map(({requestId, requestAmount, interacRequestStatus}) => (
      <Box key={requestId}>
        <Divider mt={20} mb={10} />
        <TouchableBox
          accessibilityRole="button"
          flexDirection="row"
          alignItems="center"
          onPress={() => onPress?.(requestId)}
        >
          <Box width="60%">
            <Text variant="body1">Zunto Wallet Load</Text>
            <Text variant="tiny">Status: {interacStatusMap[interacRequestStatus]?.title}</Text>
          </Box>
          <Text variant="body1" flex={1} textAlign="right">
            {formatSum(requestAmount)}
          </Text>
          <Icon source="right" size={35} />
        </TouchableBox>
      </Box>
    ))}
  </ZuntoCard>
)

/** Money in, and money out to a child. */
const WalletTiles = () => {
  const hasMoney = useAppSelector((state) => getBalance(state) > 0)
  const children = useAppSelector(sortedChildrenWithActiveCard)
  const canSend = hasMoney && children.length > 0

  const onlyChild = children.length === 1 ? children[0] : undefined
  const sendMoney = () =>
    navigate(
      'SendMoneyStack',
      onlyChild
        ? {screen: 'SendMoney', params: {childMemberId: onlyChild.memberId}}
        : {screen: 'SendMoneyChildSelector'},
    )

  return (
    <Box flexDirection="row">
      <CardOption svg="AddFunds" title="Add Funds" onPress={() => navigate('AddFundsStack')} />
      <CardOption
        svg={canSend ? 'SendMoney' : 'SendMoneyDisabled'}
        title="Send Money"
        disabled={!canSend}
        onPress={sendMoney}
      />
    </Box>
  )
}

const NEAR_END = 20

/** A list at the foot of a page scrolls by itself once the page has been scrolled to its end. */
const useInnerScroll = () => {
  const [maxHeight, setMaxHeight] = useState(metrics.screenHeight)
  const [scrollEnabled, setScrollEnabled] = useState(false)
  const hearScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {layoutMeasurement, contentOffset, contentSize} = nativeEvent
    setScrollEnabled(layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END)
  }
  return {
    inner: {scrollEnabled, style: {maxHeight}},
    page: {
      scrollEventThrottle: 400,
      onLayout: ({nativeEvent: {layout}}: LayoutChangeEvent) => {
        // A tab that is hidden has no height.
        if (layout.height > 0) setMaxHeight(layout.height - 2 * NEAR_END)
      },
      onScroll: hearScroll,
      // Android leaves out a report that comes too early, the last one too.
      onScrollEndDrag: hearScroll,
      onMomentumScrollEnd: hearScroll,
    },
  }
}

const PLACEHOLDERS = ['0', '1', '2'].map((transactionId) => ({
  transactionId,
  amount: 0,
  description: 'Loading..',
  postedDate: '',
  transactionType: '',
  reactions: [],
}))

const PLACEHOLDER_PAYMENTS = [{description: 'Loading', amount: 0, postedDate: ''}]

/** What stands above the history. */
const loadAhead = () => (dispatch: Parameters<AppThunk>[0]) =>
  Promise.all([dispatch(fetchUpcomingPayments()), dispatch(getInteracLoadRequests())])

const WITHOUT_HISTORY = [
  "Add money to your Zunto Wallet so you can set allowance, send money and pay for kids' chores.",
]

/** The parent's wallet: what can be done with the money, what is on its way and what has happened. */
export const ParentWalletScreen = () => {
  const memberId = useAppSelector(getCurrentUserMemberId)
  const transactions = useAppSelector(getParentTransactions)
  const upcomingPayments = useAppSelector(selectUpcomingPayments)
  const pendingRequests = useAppSelector(selectPendingInteracLoadRequests)
  const history = useLoadOnOpen(memberId, () => getTransactionsByMemberId(memberId))
  const ahead = useLoadOnOpen(memberId, loadAhead)
  const balance = useLoadOnOpen(memberId, updateCardBalance)
  useFreshWhenSeen(['requests', 'upcoming', 'earn'], loadAhead)
  const reload = () => Promise.all([history, ahead, balance].map((loading) => loading.reload()))
  const refresh = useRefresh(reload)
  const {page, inner} = useInnerScroll()

  const place = placeOf(history, transactions.length > 0)
  const isSkeleton = place === 'grey' && history.stage === 'waiting'
  const arePaymentsComing = placeOf(ahead, upcomingPayments.length > 0) === 'grey'
  const payments = arePaymentsComing ? PLACEHOLDER_PAYMENTS : upcomingPayments
  // Whoever reads the history already would lose the line when something comes above it.
  const isHistoryComing = place === 'grey' || (place === 'known' && ahead.stage === 'waiting')
  const shown = isHistoryComing ? PLACEHOLDERS : transactions

  return (
    <SkeletonArea connect={isSkeleton}>
      <ScrollView
        {...page}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh {...refresh} />}
      >
        <WalletTiles />
        {payments.length > 0 ? (
          <SkeletonArea connect={isSkeleton || arePaymentsComing}>
            <UpcomingPayments upcomingPayments={payments} />
          </SkeletonArea>
        ) : null}
        {pendingRequests.length > 0 ? (
          <PendingTransactions
            m={10}
            interacLoadRequests={pendingRequests}
            onPress={(interactRequestId) =>
              navigate('PendingTransactionsStack', {screen: 'PendingRequests', params: {interactRequestId}})
            }
          />
        ) : null}
        {shown.length > 0 ? (
          <SkeletonArea connect={isHistoryComing}>
            <ZuntoTransactionList transactions={shown} {...inner} />
          </SkeletonArea>
        ) : (
          <Box m={10}>
            {place === 'lost' ? (
              <TryAgainCard reload={reload} />
            ) : (
              <NoActivityCard source="walletEmptyState" paragraphs={WITHOUT_HISTORY} />
            )}
          </Box>
        )}
      </ScrollView>
    </SkeletonArea>
  )
}

const styles = StyleSheet.create({
  content: {padding: 10},
})
