/*
 * Sets a question's label and the tick or cross for its answer side by side in one row.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Mark} from '../Mark'

export const QuestionReviewLabel = ({label, isCorrect}: {label: string; isCorrect: boolean}) => (
  <Box flexDirection="row" alignItems="center">
    <Text variant="body1">{label}</Text>
    <Mark isCorrect={isCorrect} ml={15} />
  </Box>
)
