import {ProgressCircle} from '@/components/progress/ProgressCircle'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {useScreenParams} from '@/navigation/screen'
import {useAppSelector} from '@/store/hooks'
import {getChildById, isCurrentUserChild} from '@/store/members/selectors'
import {selectCorrectlyAnsweredCount, selectPlayQuestionIdsByTriviaId} from '@/store/play/selectors'
import {QuestionReviewItem} from './QuestionReviewItem'

/** The score of a trivia that the child has completed, and how it answered each question. */
export const TriviaResult = () => {
  const {triviaId, childMemberId} = useScreenParams('TriviaOverview')
  const isChild = useAppSelector(isCurrentUserChild)
  const childName = useAppSelector((state) => nickNameOrFirstName(getChildById(state, childMemberId)))
  const questionIds = useAppSelector((state) => selectPlayQuestionIdsByTriviaId(state, triviaId))
  const correctCount = useAppSelector((state) => selectCorrectlyAnsweredCount(state, triviaId, childMemberId))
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
