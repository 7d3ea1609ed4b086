/*
 * Opens the flow with the two things a parent must know: when the allowance is paid and until when
 * it can be changed. The deadline is worked out from the store's current day, and Next moves on
 * without adding anything to the form data.
 */
import {PageCard} from '@/components/PageCard'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {today} from '@/store/earn/payDay'
import {useAppSelector} from '@/store/hooks'
import type {AllowanceStepProps} from './SetAllowance'

/** Explains pay day before the first allowance is set. */
export const SetAllowanceCard = ({goToNextPage}: AllowanceStepProps) => {
  const day = useAppSelector(today)
  // Weeks end on Friday here, the day before Pay Day: Saturday the 9th gives Friday the 15th.
  const deadline = formatDate(moment(day).endOf('week'), dateFormats.LONG_WEEKDAY)
  return (
    <PageCard alignItems="center">
      <Image source="setAllowanceNew" width={100} height={100} />
      <Text variant="h2" accessibilityRole="header" mt={20} mb={20}>
        Weekly Allowance
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        Allowance is paid out on <Text variant="body1-bold">Pay Day</Text>, which is every{' '}
        <Text variant="body1-bold">Saturday</Text>.{'\n\n'}Adjustments need to be made by{' '}
        <Text variant="body1-bold">{deadline}, 11:59PM</Text>.
      </Text>
      <ZuntoButton width="100%" label="Next" onPress={goToNextPage} />
    </PageCard>
  )
}
