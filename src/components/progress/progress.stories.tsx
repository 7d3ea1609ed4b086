/*
 * Registers both progress components as catalogue stories, with knobs for the loading state and
 * the number of right answers.
 */
import Decimal from 'decimal.js'
import {Box} from '@/design-system/components/Box'
import {booleanKnob, numberKnob, story, type StoryGroup} from '@/component-catalogue/story'
import {colors} from '@/design-system/theme/colors'
import {ProgressChart} from './ProgressChart'
import {ProgressCircle} from './ProgressCircle'

/**
 * The hidden 12 has no legend and no segment, yet the total shown is that of all three, 29.5.
 */
const earnings = [
  {amount: new Decimal(10), label: 'Allowance', color: colors.zuntoYellow},
  {amount: new Decimal('7.5'), label: 'Completed tasks', color: colors.zuntoBlue},
  {amount: new Decimal(12), label: 'Open tasks', isLegendHidden: true},
]

const Earnings = ({isLoading}: {isLoading: boolean}) => (
  <Box p={20}>
    <ProgressChart values={earnings} chartLabel="Potential earnings" isLoading={isLoading} />
  </Box>
)

/**
 * Out of a fixed five, so the knob's initial 3 fills 0.6 of the ring.
 */
const Score = ({right}: {right: number}) => (
  <Box p={20} backgroundColor="yellow">
    <ProgressCircle correctlyAnsweredCount={right} questionCount={5} />
  </Box>
)

export const progressStories: StoryGroup = {
  kind: 'Progress',
  stories: [
    story('ProgressChart', Earnings, {isLoading: booleanKnob('isLoading')}),
    story('ProgressCircle', Score, {right: numberKnob('right answers', 3)}),
  ],
}
