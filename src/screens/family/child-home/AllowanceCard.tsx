import Decimal from 'decimal.js'
import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {selectAllowanceIsLoading, selectChildAllowance} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {HomeInfoCard} from './HomeInfoCard'

/** The next weekly allowance, and when it comes. */
export const AllowanceCard = ({childMemberId}: {childMemberId: string}) => {
  const allowance = useAppSelector((state) => selectChildAllowance(state, childMemberId))
  const isLoading = useAppSelector(selectAllowanceIsLoading)
  const day = useAppSelector(today)
  // Asked for the first time, the fetch has yet to begin: what isn't known must not look like nothing.
  const {connector, data} = useSkeletonData(
    {realData: allowance, isLoadingPredicate: ({attempts}) => attempts === 0 || isLoading},
    [isLoading],
  )
  const amount = new Decimal(data?.payoutAmount || 0)

  return (
    <SkeletonArea connect={connector}>
      <HomeInfoCard image="allowanceIcon">
        {amount.gt(0) ? (
          <Box alignItems="center" mt={15} gap={10}>
            <Text fontFamily="black" fontSize={14} lineHeight={18} textAlign="center">
              Next Allowance
            </Text>
            <Text fontFamily="black" fontSize={22}>
              {formatAmountToCurrency(amount.toFixed())}
            </Text>
            <Text fontFamily="regular" fontSize={14} textAlign="center">
              {`on ${formatDate(nextPayDayAfter(day), dateFormats.SHORT_WEEKDAY_SHORT_MONTH_DAY)}`}
            </Text>
          </Box>
        ) : (
          <Text variant="body1" textAlign="center" mt={15}>
            No Allowance has been set up.
          </Text>
        )}
      </HomeInfoCard>
    </SkeletonArea>
  )
}
