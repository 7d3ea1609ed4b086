/*
 * Shows a child's score for a trivia and, below it, a collapsible item for each question. The
 * screen's params name the trivia and the child; ids are passed down from the result to the
 * questions and on to the answers, and each level selects its own data from the store by them.
 * Opening or closing a question is tracked.
 */
import {CollapsibleItem} from '@/components/collapsible/CollapsibleItem'
import {ProgressCircle} from '@/components/progress/ProgressCircle'
import {analyticsService} from '@/core/analytics/analyticsService'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageProps} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {getMemberCmsAnswerIds, getChildById, isCurrentUserChild} from '@/store/members/selectors'
import {
  selectIsCorrectPlayAnswer,
  selectPlayAnswerByAnswerId,
  selectDidChildAnswerQuestionCorrectly,
  selectPlayQuestionByQuestionId,
  selectTriviaByTriviaId,
  selectCorrectlyAnsweredCount,
  selectPlayQuestionIdsByTriviaId,
} from '@/store/play/selectors'
import type {PlayQuestion} from '@/store/play/types'
import {boldText} from '../boldText'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'

/** The tick of a right answer, or the cross of a wrong one. */
const Mark = ({isCorrect, ...picture}: Omit<ImageProps, 'source'> & {isCorrect: boolean}) => (
  <Image
    source={isCorrect ? 'correct' : 'wrong'}
    accessibilityLabel={isCorrect ? 'Right answer' : 'Wrong answer'}
    width={22}
    height={22}
    {...picture}
  />
)

/** The right answer is ticked, and a wrong one crossed if the child chose it. */
const AnswerReviewRow = ({answerId, questionId}: {answerId: string; questionId: string}) => {
  const {childMemberId} = useScreenParams('TriviaOverview')
  const answer = useAppSelector((state) => selectPlayAnswerByAnswerId(state, answerId))
  // Correctness depends on the question as well as the answer, which is why the row needs both
  // ids.
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))
  // The lookup is by member, not by question, so it relies on answer ids differing between
  // questions. A member without a list of answers has chosen nothing.
  const isChosen = useAppSelector(
    (state) => !!getMemberCmsAnswerIds(state, childMemberId)?.includes(answerId),
  )
  // If A is right and the child chose B, A gets a tick, B a cross and C nothing; if the child
  // chose A, only A is marked. The column for marks is 40 wide even when empty, so the answers
  // stay aligned.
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

/**
 * The mark here judges the whole question, whereas the marks in the answer rows judge single
 * answers. The margin reaches the image through Mark's remaining props.
 */
const QuestionReviewLabel = ({label, isCorrect}: {label: string; isCorrect: boolean}) => (
  <Box flexDirection="row" alignItems="center">
    <Text variant="body1">{label}</Text>
    <Mark isCorrect={isCorrect} ml={15} />
  </Box>
)

/**
 * Made once for the module, since it depends on no props.
 */
const look = boldText({variant: 'body1-bold'})

/** Stands above the answers, not above their marks. */
const QuestionReviewTitle = ({question}: {question?: PlayQuestion}) => (
  <Box mt={5} mb={15} pl={40}>
    {richTextNodeToJSX(question?.title, look)}
  </Box>
)

interface QuestionReviewItemProps {
  questionId: string
  /**
   * Counts from 0 and has to be the question's place in the trivia's list, as the child's answer
   * is judged by that place and not by questionId.
   */
  index: number
  triviaId: string
}

/** How a child answered one question. */
const QuestionReviewItem = ({questionId, index, triviaId}: QuestionReviewItemProps) => {
  const {childMemberId} = useScreenParams('TriviaOverview')
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  const triviaName = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId)?.title ?? '')
  const isCorrect = useAppSelector((state) =>
    selectDidChildAnswerQuestionCorrectly(state, triviaId, childMemberId, index),
  )
  // Index 0 reads "Question 1". The same string names the item for screen readers, because the
  // visible label is an element and not plain text.
  const label = `Question ${index + 1}`
  // Called by the collapsible item on each change; isExpanding tells opening from closing, so both
  // are recorded under one event name.
  const track = (isExpanding: boolean) =>
    analyticsService.trackEvent('trivia_review_question_expanded', {
      childMemberId,
      questionId,
      isCorrect,
      triviaId,
      triviaName,
      isExpanding,
    })

  // Until the question is found, the item shows its label but no title or answers.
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

/** The score of a trivia that the child has completed, and how it answered each question. */
export const TriviaResult = () => {
  const {triviaId, childMemberId} = useScreenParams('TriviaOverview')
  const isChild = useAppSelector(isCurrentUserChild)
  // This is the child in the params, who need not be the current user.
  const childName = useAppSelector((state) => nickNameOrFirstName(getChildById(state, childMemberId)))
  const questionIds = useAppSelector((state) => selectPlayQuestionIdsByTriviaId(state, triviaId))
  const correctCount = useAppSelector((state) => selectCorrectlyAnsweredCount(state, triviaId, childMemberId))
  // The name is left out when a child is looking, and given to other users. Without question ids
  // the ring gets a count of 0 and no questions follow. The index from map is the place that each
  // item's correctness is looked up by.
  return (
    <Box alignItems="center" mb={10}>
      <ProgressCircle
        correctlyAnsweredCount={correctCount}
        questionCount={questionIds?.length ?? 0}
        childName={isChild ? undefined : childName}
      />
      {questionIds?.map((questionId, index) => (
        <QuestionReviewItem key={questionId} questionId={questionId} index={index} triviaId={triviaId} />
      ))}
    </Box>
  )
}
