import {dateFormats, formatDate} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {sumAmounts} from '@/store/earn/amounts'
import {nextPayDayAfter, today} from '@/store/earn/payDay'
import {selectAllowanceIsLoading, selectChildAllowance} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {HomeInfoCard} from './HomeInfoCard'

/** The next weekly allowance, and when it comes. */
export const AllowanceCard = ({childMemberId, isMissing}: {childMemberId: string; isMissing: boolean}) => {
  const allowance = useAppSelector((state) => selectChildAllowance(state, childMemberId))
  const isLoading = useAppSelector(selectAllowanceIsLoading)
  const day = useAppSelector(today)
  const isUnknown = isMissing || isLoading
  const amount = sumAmounts([isUnknown ? 0 : allowance?.payoutAmount])

  return (
    <SkeletonArea connect={isUnknown}>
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
