import {ScrollView, StyleSheet} from 'react-native'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {UpcomingPayments} from '@/components/transactions/UpcomingPayments'
import {ZuntoTransactionList} from '@/components/transactions/ZuntoTransactionList'
import {useRefresh} from '@/core/hooks/useRefresh'
import {Box} from '@/design-system/components/Box'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {navigate} from '@/navigation/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {updateCardBalance} from '@/store/cards/actions'
import {fetchUpcomingPayments} from '@/store/earn/allowanceActions'
import {selectUpcomingPayments} from '@/store/earn/upcomingSelectors'
import {useAppSelector} from '@/store/hooks'
import {getInteracLoadRequests} from '@/store/interac/actions'
import {selectPendingInteracLoadRequests} from '@/store/interac/selectors'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {useLoadOnOpen} from '@/store/requests/useLoadOnOpen'
import {getTransactionsByMemberId} from '@/store/transactions/actions'
import {getParentTransactions} from '@/store/transactions/selectors'
import type {AppThunk} from '@/store/types'
import {PendingTransactions} from './PendingTransactions'
import {useInnerScroll} from './useInnerScroll'
import {WalletTiles} from './WalletTiles'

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
  const history = useLoadOnOpen(memberId, () => getTransactionsByMemberId(memberId), {insists: true})
  const ahead = useLoadOnOpen(memberId, loadAhead, {insists: true})
  const balance = useLoadOnOpen(memberId, updateCardBalance, {insists: true})
  const refresh = useRefresh(() => Promise.all([history.reload(), ahead.reload(), balance.reload()]))
  const {page, inner} = useInnerScroll()

  const isUnknown = transactions.length === 0 && history.isMissing
  const isSkeleton = isUnknown && history.isWaiting
  const arePaymentsComing = ahead.isWaiting && upcomingPayments.length === 0
  const payments = arePaymentsComing ? PLACEHOLDER_PAYMENTS : upcomingPayments
  // Whoever reads the history already would lose the line when something comes above it.
  const isHistoryComing = isUnknown || ahead.isWaiting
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
            <NoActivityCard source="walletEmptyState" paragraphs={WITHOUT_HISTORY} />
          </Box>
        )}
      </ScrollView>
    </SkeletonArea>
  )
}

const styles = StyleSheet.create({content: {padding: 10}})
