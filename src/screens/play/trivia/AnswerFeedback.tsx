/*
 * Fills the shared bottom sheet with the reaction to a chosen answer and renders nothing in its
 * own place. One effect gives the sheet its content and its next action, and repeats this when the
 * label or the state of saving changes. Another, which runs once, connects the header and lets the
 * sheet peek out; its cleanup closes the sheet again. Mounting and unmounting this component is
 * therefore what shows and hides the sheet.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {use, useEffect, useEffectEvent} from 'react'
import {RequestButton, type RequestButtonProps} from '@/components/RequestButton'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {BottomSheetOpenState, useBottomSheet} from '@/overlays/bottom-sheet/BottomSheetContext'
import {StayContext} from '@/routing/StayingScreen'
import {useAppSelector} from '@/store/hooks'
import {selectIsCorrectPlayAnswer, selectPlayQuestionByQuestionId} from '@/store/play/selectors'
import type {PlayText} from '@/store/play/types'
import {boldText} from '../boldText'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import type {AnswerReaction, TriviaGame} from './types'

/** The longest explanations fit a small phone without scrolling. */
const SIZE = metrics.isSmallIPhone ? 130 : 180

/**
 * Handed over as overrides, which replace the default text styles of the same names, so that
 * explanations stand out white on the coloured sheet.
 */
const look = boldText({variant: 'body0-bold', color: 'white', textAlign: 'center'})

/**
 * Whatever is neither `monster` nor `text` goes on to the button, which is how the state of saving
 * reaches it.
 */
interface ExplanationProps extends RequestButtonProps {
  monster: ImageName
  text?: PlayText
}

/** What the sheet tells about an answer when it is pulled up. */
const Explanation = ({monster, text, ...button}: ExplanationProps) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.content}>
      <Image source={monster} width={SIZE} height={SIZE} mb={30} />
      {richTextNodeToJSX(text, look)}
    </ScrollView>
    <View style={styles.footer}>
      <RequestButton {...button} theme="primary" />
    </View>
    <SafeAreaView edges={['bottom']} />
  </View>
)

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
  // Read here, inside the page, because content drawn in the sheet would not find this context by
  // itself.
  const page = use(StayContext)
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))
  const outcome = isCorrect ? 'correct' : 'incorrect'

  // As an effect event it reads the props of the latest render without making them reasons to run
  // again. The `goOn` it stores already knows the chosen answer, because this component is mounted
  // only after the choice. On the last page the sheet is not closed here, so its button stays in
  // view while the answers are saved.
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
        // The sheet stands outside the page, which can't be left while its button saves.
        <StayContext value={page}>
          <Explanation
            monster={monster[outcome]}
            text={question?.explanation}
            label={nextLabel}
            onPress={onNextPress}
            {...save}
          />
        </StayContext>
      ),
    })
  })
  // The sheet keeps what it was last given, so it is filled anew when the button's label or the
  // request's status changes. Effects run in the order in which they stand: the first filling
  // comes before the sheet peeks out.
  useEffect(() => fill(), [nextLabel, save.request.status])

  const move = useEffectEvent(animateBottomSheetToState)
  // A press on the header toggles: a fully open sheet goes back to peeking, one in another state
  // opens fully.
  const listen = useEffectEvent(() =>
    setOnHeaderPressed((state) => animateBottomSheetToState(state === FULLY_OPEN ? PEEKING : FULLY_OPEN)),
  )
  // The empty list ties the sheet to this component's lifetime; with dependencies, each change
  // would close it and let it peek again.
  useEffect(() => {
    listen()
    move(PEEKING)
    return () => move(CLOSED)
  }, [])

  return null
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20},
  footer: {paddingTop: 15, paddingHorizontal: 20, paddingBottom: 30},
})
