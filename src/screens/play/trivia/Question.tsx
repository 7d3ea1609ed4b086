/*
 * Shows one question of a trivia with its answers and leads on to the next page or to the end. A
 * child's press goes up through `answerQuestion` and comes back in `answeredQuestions`; this locks
 * the answers, colours them and mounts the feedback that fills the bottom sheet. A parent sees the
 * right answer marked at once and goes on by a button in the footer. Both ways on share `goOn` and
 * its label.
 */
import {useState} from 'react'
import {StyleSheet, View, type LayoutRectangle} from 'react-native'
import {useIsFocused} from '@react-navigation/native'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text, type TextProps} from '@/design-system/components/Text'
import type {TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {
  selectIsCorrectPlayAnswer,
  selectPlayAnswerByAnswerId,
  selectPlayQuestionByQuestionId,
} from '@/store/play/selectors'
import {boldText} from '../boldText'
import {PlayCard} from '../PlayCard'
import {PopIn} from '../PopIn'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {WizardScreen} from '../WizardScreen'
import {AnswerFeedback} from './AnswerFeedback'
import type {TriviaPageProps} from './types'

/**
 * A look without `card` keeps the white border that the card sets by default, and one without
 * `mark` draws no icon.
 */
interface Look {
  card?: TouchableBoxProps
  text: TextProps
  mark?: {source: ImageName; accessibilityLabel: string}
}

const plain: Look = {text: {variant: 'body0', color: 'textHighEmphasis'}}
/**
 * Also worn by the right answer when the child has picked another one.
 */
const chosenRight: Look = {
  card: {backgroundColor: 'correctGreen', borderColor: 'correctGreen'},
  text: {variant: 'body0-bold', color: 'white'},
  mark: {source: 'correctIcon', accessibilityLabel: 'Right answer'},
}
const chosenWrong: Look = {
  card: {backgroundColor: 'incorrectPurple', borderColor: 'incorrectPurple'},
  text: {variant: 'body0-bold', color: 'white'},
  mark: {source: 'incorrectIcon', accessibilityLabel: 'Wrong answer'},
}
/**
 * Only outlined, not filled, as it marks a solution and not a choice.
 */
const rightForParent: Look = {
  card: {borderColor: 'correctGreen'},
  text: {variant: 'body0-bold', color: 'correctGreen'},
  mark: {source: 'correct', accessibilityLabel: 'Right answer'},
}

interface AnswerProps {
  answerId: string
  questionId: string
  selectedAnswerId?: string
  answerQuestion: (questionId: string, answerId: string) => void
  /** Hears where the right one stands. */
  onRightPlace: (place: LayoutRectangle) => void
}

/** A child picks one, once, and sees which one was right; a parent sees it from the start. */
const Answer = ({answerId, questionId, selectedAnswerId, answerQuestion, onRightPlace}: AnswerProps) => {
  const isChild = useAppSelector(isCurrentUserChild)
  const answer = useAppSelector((state) => selectPlayAnswerByAnswerId(state, answerId))
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))

  // A child learns nothing before choosing: without a `selectedAnswerId` each answer is plain.
  // Afterwards the right one is tested first, so it shows up whether or not it was picked, and of
  // the wrong ones only the picked one is coloured.
  const look = () => {
    if (!isChild) return isCorrect ? rightForParent : plain
    if (!selectedAnswerId) return plain
    if (isCorrect) return chosenRight
    return answerId === selectedAnswerId ? chosenWrong : plain
  }
  // `card` is spread after the default border, so it replaces the colour; the width stays 2 in all
  // looks, and colouring an answer doesn't move the others.
  const {card, text, mark} = look()

  // The wrapping view is there to be measured: its layout is given relative to its parent, and
  // only the right answer passes it on.
  return (
    <View onLayout={({nativeEvent}) => isCorrect && onRightPlace(nativeEvent.layout)}>
      <PlayCard
        px={20}
        py={18}
        mb={15}
        borderWidth={2}
        borderColor="white"
        {...card}
        disabled={!isChild || !!selectedAnswerId}
        onPress={() => answerQuestion(questionId, answerId)}
      >
        <Text {...text} pr={22}>
          {answer?.title}
        </Text>
        {mark ? (
          <PopIn style={styles.mark}>
            <Image {...mark} width={22} height={22} />
          </PopIn>
        ) : null}
      </PlayCard>
    </View>
  )
}

/**
 * Replaces the renderer's default styles of the same names, so that a rich title reads as a
 * heading.
 */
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
  // Takes off the lessons and the one start page that come before the questions. With 3 lessons
  // the start page is step 3, and step 4 gives 4 - 3 - 1 = 0, the first question. It must follow
  // the order of steps in `TriviaPages`.
  const place = index - lessons.length - 1
  const questionId = questionIds[place]
  // Undefined until the question is answered; from then on it disables the answers and brings up
  // the feedback.
  const chosen = answeredQuestions[questionId]
  const isChild = useAppSelector(isCurrentUserChild)
  const question = useAppSelector((state) => selectPlayQuestionByQuestionId(state, questionId))
  const isFocused = useIsFocused()
  // Reported by the right answer once it is laid out, which is before a child has chosen; it is
  // kept here and passed on as `inSight` only after the choice, so that it can't give the solution
  // away.
  const [rightPlace, setRightPlace] = useState<LayoutRectangle>()
  const nextLabel = isPageLast ? 'Finish' : 'Next Question'
  // Being async, it gives the feedback a promise in both cases, whatever `goToNextPage` returns.
  const goOn = async () => (isPageLast ? finish() : goToNextPage())

  // The feedback is mounted only while this page is showing and its screen has the focus. The
  // sheet is shared, so a page that was answered earlier must not hold it; unmounting closes it.
  return (
    <WizardScreen
      hasSheet={isChild}
      inSight={isChild && chosen ? rightPlace : undefined}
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
          onRightPlace={setRightPlace}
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

const styles = StyleSheet.create({
  mark: {position: 'absolute', top: 10, right: 10},
})
