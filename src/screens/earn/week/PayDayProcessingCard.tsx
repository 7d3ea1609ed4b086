/*
 * Draws a fixed card with a picture, a heading and one of two texts, without loading anything or
 * offering a press.
 */
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserParent} from '@/store/members/selectors'

/** Stands in place of the active week from pay day until it is settled. */
export const PayDayProcessingCard = () => {
  // Only the body text depends on this: a parent reads about changes to tasks or allowance, and
  // everyone else about seeing and completing tasks.
  const isParent = useAppSelector(isCurrentUserParent)
  return (
    <Card alignItems="center" mb={20}>
      <Svg source="CoinIntoWallet" size={120} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mt={20} mb={10}>
        We're Working on It
      </Text>
      <Text variant="book" textAlign="center">
        {isParent
          ? "We're working on your child's pay for this week. Please come back later to make changes to tasks or allowance."
          : "We're calculating your Pay Day. Please come back later to see or complete your tasks."}
      </Text>
    </Card>
  )
}
