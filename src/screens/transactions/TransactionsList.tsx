import type {ReactElement} from 'react'
import type {LongListProps} from '@/components/lists/LongList'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {placeholderWeek, TransactionWeekList} from '@/components/transactions/TransactionWeekList'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {UserType} from '@/store/members/types'
import {placeOf, type Loading} from '@/store/requests/useLoadOnOpen'
import {selectCurrentUsersTransactionsByPeriod} from '@/store/transactions/selectors'

const PLACEHOLDER = [placeholderWeek(4)]

interface TransactionsListProps extends Pick<
  LongListProps<never, never>,
  'refresh' | 'onScroll' | 'sides' | 'style' | 'contentContainerStyle'
> {
  /** The page that the list stands at the foot of: both scroll as one. */
  header?: ReactElement
  /** How the host gets on with fetching them. */
  loading: Loading
}

/** A child's own transactions by week. It fetches nothing itself. */
export const TransactionsList = ({loading, ...page}: TransactionsListProps) => {
  const {t} = useTranslation('childWallet')
  const weeks = useAppSelector(selectCurrentUsersTransactionsByPeriod)
  const isKnown = useAppSelector((state) => !!currentUserState(state)?.transactions)
  const place = placeOf(loading, isKnown)

  return (
    <TransactionWeekList
      {...page}
      sections={place === 'grey' ? PLACEHOLDER : weeks}
      isSkeleton={place === 'grey'}
      userType={UserType.Child}
      bandColor="rgb(234, 234, 234)"
      empty={
        place === 'lost' ? (
          <TryAgainCard reload={loading.reload} />
        ) : (
          <Card>
            <Text variant="body1" textAlign="center">
              {t('transactionListEmptyMessage')}
            </Text>
          </Card>
        )
      }
      scrollsToTop={false}
    />
  )
}
