/*
 * Shows one answer of a reviewed question, with a mark where it matters. The child comes from the
 * route and not from a prop, so the row has to be used on the trivia overview screen.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {getMemberCmsAnswerIds} from '@/store/members/selectors'
import {selectIsCorrectPlayAnswer, selectPlayAnswerByAnswerId} from '@/store/play/selectors'
import {Mark} from '../Mark'

/** The right answer is ticked, and a wrong one crossed if the child chose it. */
export const AnswerReviewRow = ({answerId, questionId}: {answerId: string; questionId: string}) => {
  const {childMemberId} = useScreenParams('TriviaOverview')
  const answer = useAppSelector((state) => selectPlayAnswerByAnswerId(state, answerId))
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))
  // A child without answer ids counts as not having chosen this one. A wrong answer then gets no
  // mark, while the right one is ticked all the same; its column keeps its width of 40, so the
  // texts line up.
  const isChosen = useAppSelector(
    (state) => !!getMemberCmsAnswerIds(state, childMemberId)?.includes(answerId),
  )
  return (
    <Box flexDirection="row" alignItems="center" my={15}>
      <Box width={40} justifyContent="center">
        {isCorrect || isChosen ? <Mark isCorrect={isCorrect} /> : null}
      </Box>
      <Text variant="body1-book" flex={1}>
        {answer?.title}
      </Text>
    </Box>
  )
}
