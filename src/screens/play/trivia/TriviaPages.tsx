/*
 * Runs one trivia as a flow of steps: the lessons, a start page, then the questions. It holds the
 * state of the game, which all pages receive through `shared`: the answers, the reactions and the
 * request that saves them. Whether this is a child's first completion is settled when it mounts
 * and decides what finishing and leaving do. A first completion is saved before its results are
 * shown, a repeated one goes straight to them, and a parent is led to the overview.
 */
import {useEffect, useState} from 'react'
import {Image} from 'react-native'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import type {FormData} from '@/components/form-flow/types'
import {Config} from '@/core/config/Config'
import {images} from '@/design-system/assets/images'
import {goBack, navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {runAfterInteractions} from '@/platform/interactions'
import {analyticsService} from '@/core/analytics/analyticsService'
import {playService} from '@/store/play/service'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {saveChildTriviaAnswers} from '@/store/play/actions'
import {selectAnsweredQuestionsForTriviaId, selectPlayLessonsByTriviaId} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {goToPlay} from '../goToPlay'
import {Lesson} from './Lesson'
import {Question} from './Question'
import {StartTrivia} from './StartTrivia'
import type {TriviaGame} from './types'

type TriviaStep = Step<FormData, TriviaGame>

/**
 * All pages get the same settings; only the component and the name of the step differ.
 */
const pageOf = (component: TriviaStep['component'], stepName: string): TriviaStep => ({
  component,
  stepName,
  showPrimaryElement: true,
  showSecondaryElement: true,
  scrollDisabled: true,
})

/**
 * Draws both outcomes beforehand, since it isn't known yet whether the child will be right.
 */
const react = () => ({
  cheer: playService.getCorrectAndIncorrectAnswerCheers(),
  monster: playService.getCorrectAndIncorrectAnswerMonsters(),
})

/** One trivia from its first lesson to its last question. */
export const TriviaPages = ({trivia: {triviaId, questions: questionIds}}: {trivia: PlayTrivia}) => {
  const {triviaTitle, childMemberId} = useScreenParams('Trivia')
  const {openModal} = useModalSlot()
  const isChild = useAppSelector(isCurrentUserChild)
  const lessons = useAppSelector((state) => selectPlayLessonsByTriviaId(state, triviaId))
  const saved = useAppSelector((state) => selectAnsweredQuestionsForTriviaId(state, childMemberId, triviaId))
  /** In the order in which they were given, which a record would lose where the ids are whole numbers. */
  const [answers, setAnswers] = useState(Object.entries(saved))
  // For looking up by question only; what is saved is taken from the list, which keeps the order.
  const answeredQuestions = Object.fromEntries(answers)
  // Has no setter, so it keeps its first value: once the answers are saved, the store may hold
  // some, yet this still counts as the first completion on the way to the results. It is false for
  // a parent.
  const [isCompletingTrivia] = useState(isChild && Object.keys(saved).length === 0)
  // Drawn once for the whole game, by position in `questionIds`, so a cheer or monster doesn't
  // change when the page renders again.
  const [reactions] = useState(() => questionIds.map(react))
  const [page, setPage] = useState(0)
  // `run` is used in `finish`; the rest describes the request and goes to the feedback's button as
  // `save.request`.
  const {run, ...request} = useServerAction(saveChildTriviaAnswers)

  // Fetches the pictures of all lessons ahead of their pages. A lesson without a picture is
  // skipped, and a failed fetch is swallowed, as it is only a head start.
  useEffect(() => {
    lessons.forEach(({imagePath}) => imagePath && void Image.prefetch(imagePath).catch(() => false))
  }, [lessons])

  const showResults = () =>
    navigate('TriviaResults', {childMemberId, triviaId, answeredQuestions, isCompletingTrivia})

  // Results are not opened here after saving: `showResults` and `explainFailure` travel with
  // `save` as the handlers for the request's outcome. What is sent are bare answer ids in the
  // order given, so `[['20', 'no'], ['10', 'yes']]` becomes `['no', 'yes']`. In a lesson preview
  // nothing is saved.
  const finish = async () => {
    if (!isChild) return navigate('TriviaOverview', {triviaId, childMemberId})
    if (!isCompletingTrivia || Config.isLessonPreview) return showResults()
    const {ok} = await run(answers.map(([, answerId]) => answerId))
    if (ok) analyticsService.trackEvent('trivia_completed', {triviaId, triviaName: triviaTitle})
  }

  const explainFailure = () =>
    openModal({
      name: 'Error retrieving play content',
      component: (
        <ErrorModal
          imageSource={images.playError}
          title="Oops!"
          body="It’s not you, it’s us. Please try playing this trivia later. Any answered questions will not be saved."
          button={{label: 'Close', onPress: goToPlay}}
        />
      ),
    })

  // `completed` is true whenever this isn't a first completion, so also when a parent leaves.
  const trackExit = () =>
    analyticsService.trackEvent('trivia_exited', {
      triviaId,
      completed: !isCompletingTrivia,
      triviaName: triviaTitle,
    })

  // Asks first only where answers could be lost: in a first completion, from the first question
  // on. With 3 lessons the start page is page 3 and still lets go at once, while page 4 asks.
  const leave = () => {
    const isAtQuestion = page > lessons.length
    if (!isCompletingTrivia || !isAtQuestion) {
      trackExit()
      return goBack()
    }
    openModal({
      name: 'Confirm leave trivia',
      component: (
        <ConfirmationModal
          title="Are you sure you want to leave?"
          body="Leaving the trivia now will clear all your answers."
          onSuccess={() => {
            // Tracked only once leaving is confirmed; going back then waits for running
            // interactions.
            trackExit()
            runAfterInteractions(goBack)
          }}
        />
      ),
    })
  }

  return (
    <StepFlow<FormData, TriviaGame>
      title={triviaTitle}
      steps={[
        ...lessons.map(({name}) => pageOf(Lesson, `Lesson: ${name}`)),
        pageOf(StartTrivia, 'Start Trivia'),
        ...questionIds.map((questionId) => pageOf(Question, `Question: ${questionId}`)),
      ]}
      shared={{
        lessons,
        questionIds,
        reactions,
        answeredQuestions,
        // Keeps the first answer to a question. The check is made on the newest state, so two
        // quick presses can't both be added, and an unchanged list is returned as it is.
        answerQuestion: (questionId, answerId) =>
          setAnswers((before) =>
            before.some(([id]) => id === questionId) ? before : [...before, [questionId, answerId]],
          ),
        finish,
        save: {request, onDone: showResults, onRefused: explainFailure},
      }}
      onPage={setPage}
      onClose={leave}
      leavesByBackButton
    />
  )
}
