import {useRef} from 'react'
import {FormFlow} from '@/components/form-flow/FormFlow'
import {Confetti, type ConfettiHandle} from '@/components/confetti/Confetti'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {useScreenParams} from '@/navigation/screen'
import {useBackButton} from '@/navigation/useBackButton'
import {useAppSelector} from '@/store/hooks'
import {selectIsCorrectPlayAnswer, selectTriviaByTriviaId} from '@/store/play/selectors'
import {goToPlay} from '../goToPlay'
import {FeedbackSelection} from './FeedbackSelection'
import {FeedbackSent} from './FeedbackSent'
import {Result} from './Result'
import type {ResultsData} from './types'

const pages = [
  {component: Result, stepName: 'Trivia Result', scrollDisabled: true},
  {component: FeedbackSelection, stepName: 'Feedback Selection', scrollDisabled: true},
  {component: FeedbackSent, stepName: 'Feedback Sent', scrollDisabled: true},
]

/** The score of a trivia that a child has just played, and what the child thought of it. */
export const TriviaResultsScreen = () => {
  const {childMemberId, triviaId, answeredQuestions, isCompletingTrivia} = useScreenParams('TriviaResults')
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))
  const correctlyAnsweredCount = useAppSelector(
    (state) =>
      Object.entries(answeredQuestions).filter(([questionId, answerId]) =>
        selectIsCorrectPlayAnswer(state, questionId, answerId),
      ).length,
  )
  const questionCount = trivia?.questions.length ?? 0
  const strength = questionCount > 0 ? Math.round((correctlyAnsweredCount / questionCount) * 10) / 10 : 0
  const confetti = useRef<ConfettiHandle>(null)

  // The trivia is over: there is nothing to go back to but Play.
  useBackButton(() => {
    goToPlay()
    return true
  })

  return (
    <Box flex={1} width="100%" backgroundColor="zuntoYellow" pt={Math.max(50, metrics.statusBarHeight + 10)}>
      <Text variant="h1" accessibilityRole="header" textAlign="center" px={20} mb={15}>
        {trivia?.title}
      </Text>
      <FormFlow<ResultsData>
        componentData={pages}
        renderSwipePage={({ItemComponent, ...page}) => (
          <ItemComponent
            {...page}
            childMemberId={childMemberId}
            trivia={trivia}
            correctlyAnsweredCount={correctlyAnsweredCount}
            isCompletingTrivia={isCompletingTrivia}
            onResultsRevealed={() => confetti.current?.start()}
            onExitResults={() => confetti.current?.stop()}
          />
        )}
      />
      <Confetti ref={confetti} strength={strength} />
    </Box>
  )
}
