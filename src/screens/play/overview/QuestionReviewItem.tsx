/*
 * Shows one question of a trivia as a row that unfolds to its title and answers, and tracks each
 * change that the row reports. The question and its answers are found by id, but whether the child
 * was right is looked up by the question's index in the trivia, so the two have to point to the
 * same question.
 */
import {CollapsibleItem} from '@/components/collapsible/CollapsibleItem'
import {useScreenParams} from '@/navigation/screen'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {
  selectDidChildAnswerQuestionCorrectly,
  selectPlayQuestionByQuestionId,
  selectTriviaByTriviaId,
} from '@/store/play/selectors'
import {AnswerReviewRow} from './AnswerReviewRow'
import {QuestionReviewLabel} from './QuestionReviewLabel'
import {QuestionReviewTitle} from './QuestionReviewTitle'

interface QuestionReviewItemProps {
  questionId: string
  /**
   * Counted from 0; the label adds one, so index 0 reads "Question 1".
   */
  index: number
  triviaId: string
}

/** How a child answered one question. */
export const QuestionReviewItem = ({questionId, index, triviaId}: QuestionReviewItemProps) => {
  const {childMemberId} = useScreenParams('TriviaOverview')
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  // Used for tracking alone; a trivia that isn't found is tracked with an empty name.
  const triviaName = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId)?.title ?? '')
  const isCorrect = useAppSelector((state) =>
    selectDidChildAnswerQuestionCorrectly(state, triviaId, childMemberId, index),
  )
  const label = `Question ${index + 1}`
  // The flag goes along with the event, so unfolding and folding can be told apart despite their
  // shared name.
  const track = (isExpanding: boolean) =>
    analyticsService.trackEvent('trivia_review_question_expanded', {
      childMemberId,
      questionId,
      isCorrect,
      triviaId,
      triviaName,
      isExpanding,
    })

  return (
    <CollapsibleItem
      label={<QuestionReviewLabel label={label} isCorrect={isCorrect} />}
      accessibilityLabel={label}
      onChanged={track}
    >
      <QuestionReviewTitle question={question} />
      {question?.answers.map((answerId) => (
        <AnswerReviewRow key={answerId} answerId={answerId} questionId={questionId} />
      ))}
    </CollapsibleItem>
  )
}
