import {useIsFocused} from '@react-navigation/native'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {selectPlayQuestionByQuestionId} from '@/store/play/selectors'
import {boldText} from '../boldText'
import {Answer} from './Answer'
import {AnswerFeedback} from './AnswerFeedback'
import type {TriviaPageProps} from './types'
import {WizardScreen} from '../WizardScreen'

const titleLook = boldText({variant: 'h1', accessibilityRole: 'header'})

/** A child goes on by the sheet that its answer brings up, a parent by a button. */
export const Question = ({
  index,
  isPageShowing,
  isPageLast,
  goToNextPage,
  lessons,
  questionIds,
  reactions,
  answeredQuestions,
  answerQuestion,
  finish,
  save,
}: TriviaPageProps) => {
  const place = index - lessons.length - 1
  const questionId = questionIds[place]
  const chosen = answeredQuestions[questionId]
  const isChild = useAppSelector(isCurrentUserChild)
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  const isFocused = useIsFocused()
  const nextLabel = isPageLast ? 'Finish' : 'Next Question'
  const goOn = async () => (isPageLast ? finish() : goToNextPage())

  return (
    <WizardScreen
      hasSheet={isChild}
      footer={isChild ? null : <ZuntoButton label={nextLabel} onPress={goOn} />}
    >
      <Box mb={25}>{richTextNodeToJSX(question?.title, titleLook)}</Box>
      {question?.answers.map((answerId) => (
        <Answer
          key={answerId}
          answerId={answerId}
          questionId={questionId}
          selectedAnswerId={chosen}
          answerQuestion={answerQuestion}
        />
      ))}
      {isChild && chosen && isPageShowing && isFocused ? (
        <AnswerFeedback
          questionId={questionId}
          answerId={chosen}
          reaction={reactions[place]}
          {...{save, isPageLast, nextLabel, goOn}}
        />
      ) : null}
    </WizardScreen>
  )
}
