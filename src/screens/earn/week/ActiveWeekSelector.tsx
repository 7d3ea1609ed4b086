/*
 * Shows which week is on screen, with an arrow to either side. It holds no state: the viewed pay
 * day comes in from outside, and a press hands the neighbouring pay day back. The distance to the
 * next pay day decides the heading and which arrows work, with 0 standing for the current week.
 */
import {dateFormats, formatDate, type Moment} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {selectNextPayoutDate} from '@/store/earn/historySelectors'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'
import {weeksBetween} from './weeksBetween'

interface ActiveWeekSelectorProps {
  viewedPayoutDate: Moment
  handleScrollTo: (payoutDate: Moment) => void
  memberId: string
  isAnimating: boolean
}

/**
 * Moment changes a date in place when adding to it, so the copy keeps the caller's pay day as it
 * was.
 */
const weekBeside = (date: Moment, weeks: number) => date.clone().add(weeks, 'weeks')

const headingOf = (payoutDate: Moment) => {
  const start = weekBeside(payoutDate, -1)
  const {DAY, LONG_MONTH_DAY} = dateFormats
  // The month is repeated only if it changes. February 28 to March 7 names both months, while
  // March 7 to March 14 ends with the day alone.
  const end = formatDate(payoutDate, start.isSame(payoutDate, 'month') ? DAY : LONG_MONTH_DAY)
  return `${formatDate(start, LONG_MONTH_DAY)} - ${end}`.toUpperCase()
}

interface ArrowProps {
  source: 'left' | 'right'
  label: string
  canGo: boolean
  isAnimating: boolean
  onPress: () => void
}

/**
 * An arrow that leads nowhere is disabled and looks it. During a slide a working arrow merely
 * loses its press handler.
 */
const Arrow = ({source, label, canGo, isAnimating, onPress}: ArrowProps) => (
  <TouchableBox
    accessibilityLabel={label}
    disabled={!canGo}
    activeOpacity={0.4}
    p={12}
    // Stays the same to look at while the weeks slide.
    onPress={isAnimating ? undefined : onPress}
  >
    <Image source={canGo ? source : `${source}Disabled`} width={20} height={20} />
  </TouchableBox>
)

/** Names the week on screen, and leads to its neighbours. */
export const ActiveWeekSelector = ({
  viewedPayoutDate,
  handleScrollTo,
  memberId,
  isAnimating,
}: ActiveWeekSelectorProps) => {
  const nextPayoutDate = useAppSelector(selectNextPayoutDate)
  const createdAt = useAppSelector((state) => getChildById(state, memberId)?.createdAt)
  const weeksBack = weeksBetween(viewedPayoutDate, nextPayoutDate)
  // The limit for going back. At 3 weeks since creation, the left arrow works from 2 weeks back
  // and stops at 3. Without a creation date the limit is 0, so it stays disabled.
  const weeksSinceCreation = createdAt ? weeksBetween(createdAt, nextPayoutDate) : 0
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" mx={8} mb={8}>
      <Arrow
        source="left"
        label="Previous week"
        canGo={weeksBack < weeksSinceCreation}
        isAnimating={isAnimating}
        onPress={() => handleScrollTo(weekBeside(viewedPayoutDate, -1))}
      />
      <Text fontFamily="black" fontSize={14} lineHeight={18} accessibilityRole="header">
        {weeksBack > 0 ? headingOf(viewedPayoutDate) : "THIS WEEK'S EARNINGS"}
      </Text>
      <Arrow
        source="right"
        label="Next week"
        canGo={weeksBack > 0}
        isAnimating={isAnimating}
        onPress={() => handleScrollTo(weekBeside(viewedPayoutDate, 1))}
      />
    </Box>
  )
}
