import {use, useEffect, useEffectEvent} from 'react'
import {StepFlowContext} from '@/components/form-flow/StepFlowContext'
import {Text} from '@/design-system/components/Text'
import {BottomSheetOpenState, useBottomSheet} from '@/overlays/bottom-sheet/BottomSheetContext'
import {useAppSelector} from '@/store/hooks'
import {selectIsCorrectPlayAnswer, selectPlayQuestionByQuestionId} from '@/store/play/selectors'
import {Explanation} from './Explanation'
import type {AnswerReaction, TriviaGame} from './types'

const {CLOSED, FULLY_OPEN, PEEKING} = BottomSheetOpenState

interface AnswerFeedbackProps {
  questionId: string
  answerId: string
  reaction: AnswerReaction
  save: TriviaGame['save']
  isPageLast: boolean
  nextLabel: string
  goOn: () => Promise<void>
}

/** Draws into the sheet, which peeks out for as long as this is there. */
export const AnswerFeedback = ({
  questionId,
  answerId,
  reaction: {cheer, monster},
  save,
  isPageLast,
  nextLabel,
  goOn,
}: AnswerFeedbackProps) => {
  const {setBottomSheetContent, setOnNextPress, setOnHeaderPressed, animateBottomSheetToState} =
    useBottomSheet()
  const flow = use(StepFlowContext)
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))
  const outcome = isCorrect ? 'correct' : 'incorrect'

  const fill = useEffectEvent(() => {
    setOnNextPress(() => {
      // At once: a second press must not skip a question.
      if (!isPageLast) animateBottomSheetToState(CLOSED)
      return goOn()
    })
    setBottomSheetContent({
      bottomSheetBackgroundColor: isCorrect ? 'correctGreen' : 'incorrectPurple',
      peekContent: (
        <Text variant="hero" color="white" textAlign="center">
          {cheer[outcome]}
        </Text>
      ),
      explanationContent: (onNextPress) => (
        // The sheet stands outside the flow, which can't be left while its button saves.
        <StepFlowContext value={flow}>
          <Explanation
            monster={monster[outcome]}
            text={question?.explanation}
            label={nextLabel}
            onPress={onNextPress}
            {...save}
            holdsFlow
          />
        </StepFlowContext>
      ),
    })
  })
  useEffect(() => fill(), [nextLabel, save.request.status])

  const move = useEffectEvent(animateBottomSheetToState)
  const listen = useEffectEvent(() =>
    setOnHeaderPressed((state) => animateBottomSheetToState(state === FULLY_OPEN ? PEEKING : FULLY_OPEN)),
  )
  useEffect(() => {
    listen()
    move(PEEKING)
    return () => move(CLOSED)
  }, [])

  return null
}
