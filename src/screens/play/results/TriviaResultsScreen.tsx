/*
 * Runs the pages that follow a played trivia: score, feedback and thanks. The screen works out the
 * score from the answers in its params and hands it to each page with the trivia, while the form
 * flow carries the chosen feedback from page to page. The confetti belongs to the screen, and
 * pages start and stop it through callbacks.
 */
import {StyleSheet} from 'react-native'
import {useRef} from 'react'
import {useSafeAreaFrame} from 'react-native-safe-area-context'
import {Confetti, type ConfettiHandle} from '@/components/confetti/Confetti'
import {FormFlow} from '@/components/form-flow/FormFlow'
import {captureException} from '@/core/tracking/breadcrumbs'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {Body1} from '@/design-system/theme/typography'
import {useScreenParams} from '@/routing/screen'
import {useBackButton} from '@/routing/useBackButton'
import {useAppSelector} from '@/store/hooks'
import {apiClient} from '@/store/http/client'
import {selectIsCorrectPlayAnswer, selectTriviaByTriviaId} from '@/store/play/selectors'
import {goToPlay} from '../goToPlay'
import {PlayCard} from '../PlayCard'
import {WizardScreen} from '../WizardScreen'
import {Feedback, feedbackKeys, type FeedbackKey} from './Feedback'
import {FeedbackSent} from './FeedbackSent'
import {Result} from './Result'
import type {ResultsPageProps, ResultsData} from './types'

/** Asks how hard the trivia was. Nobody waits for the answer to arrive, or hears that it didn't. */
const FeedbackSelection = ({trivia, addToFormData, goToNextPage}: ResultsPageProps) => {
  const {height} = useSafeAreaFrame()
  const choose = (key: FeedbackKey) => {
    // Sent without waiting, so the page turns at once whatever becomes of the request.
    apiClient
      .post('/feedback', {cmsTriviaId: trivia?.triviaId, feedback: Feedback[key]})
      .catch(captureException)
    // Has to come before the page turns: the last page looks up its picture and words by this key.
    addToFormData({enumFeedback: key})
    goToNextPage()
  }
  // A card takes a fifth of the window's height but at most 190: a height of 800 gives 160, and
  // 1000 gives 190.
  return (
    <WizardScreen>
      <Body1 accessibilityRole="header" style={styles.question}>
        How was this trivia?
      </Body1>
      {feedbackKeys.map((key) => (
        <PlayCard
          key={key}
          width={220}
          // All three are in sight on a short phone, too.
          height={Math.min(190, height / 5)}
          p={15}
          mb={20}
          alignSelf="center"
          alignItems="center"
          justifyContent="center"
          onPress={() => choose(key)}
        >
          <Image source={key} flex={1} width="100%" mb={10} />
          <Text variant="body0">{Feedback[key]}</Text>
        </PlayCard>
      ))}
    </WizardScreen>
  )
}

/**
 * The order matters, as the thanks page needs what the feedback page stores. The score page may
 * also leave for Play and skip the other two.
 */
const pages = [
  {component: Result, stepName: 'Trivia Result', scrollDisabled: true},
  {component: FeedbackSelection, stepName: 'Feedback Selection', scrollDisabled: true},
  {component: FeedbackSent, stepName: 'Feedback Sent', scrollDisabled: true},
]

/** The score of a trivia that a child has just played, and what the child thought of it. */
export const TriviaResultsScreen = () => {
  const {childMemberId, triviaId, answeredQuestions, isCompletingTrivia} = useScreenParams('TriviaResults')
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))
  // The answers map each question id to one answer id. The selector returns the number and not the
  // filtered array, which would be a new object on each run and look like a change.
  const correctlyAnsweredCount = useAppSelector(
    (state) =>
      Object.entries(answeredQuestions).filter(([questionId, answerId]) =>
        selectIsCorrectPlayAnswer(state, questionId, answerId),
      ).length,
  )
  const questionCount = trivia?.questions.length ?? 0
  // The share of right answers, rounded to a tenth: 7 of 9 is 0.777…, so 0.8. Without questions it
  // is 0, which avoids dividing by zero.
  const strength = questionCount > 0 ? Math.round((correctlyAnsweredCount / questionCount) * 10) / 10 : 0
  const confetti = useRef<ConfettiHandle>(null)

  // The trivia is over: there is nothing to go back to but Play.
  useBackButton(() => {
    goToPlay()
    return true
  })

  // The confetti sits beside the form flow and not inside a page, so turning a page doesn't
  // remount it. The callbacks reach it through the ref and do nothing while it isn't mounted.
  return (
    <Box flex={1} width="100%" pt={metrics.statusBarHeight + 20}>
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

const styles = StyleSheet.create({
  question: {textAlign: 'center', marginBottom: 30},
})
