/*
 * Draws one possible answer of a trivia question as a card that can be pressed. The store tells
 * who is looking, what the answer says and whether it is right; the parent component holds the
 * choice and hands it back as `selectedAnswerId`. From these one of four looks is picked, and its
 * parts are spread over the card, the title and the mark.
 */
import {StyleSheet} from 'react-native'
import {PopIn} from '../PopIn'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text, type TextProps} from '@/design-system/components/Text'
import type {TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {selectIsCorrectPlayAnswer, selectPlayAnswerByAnswerId} from '@/store/play/selectors'
import {PlayCard} from '../PlayCard'

/**
 * `card` and `mark` are left out where the answer gives nothing away; the card then keeps its
 * white border and no icon is drawn.
 */
interface Look {
  card?: TouchableBoxProps
  text: TextProps
  mark?: {source: ImageName; accessibilityLabel: string}
}

const plain: Look = {text: {variant: 'body0', color: 'textHighEmphasis'}}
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
 * Colours border and title but leaves the card unfilled, since nobody has chosen here.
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
}

/** A child picks one, once, and sees which one was right; a parent sees it from the start. */
export const Answer = ({answerId, questionId, selectedAnswerId, answerQuestion}: AnswerProps) => {
  const isChild = useAppSelector(isCurrentUserChild)
  const answer = useAppSelector((state) => selectPlayAnswerByAnswerId(state, answerId))
  const isCorrect = useAppSelector((state) => selectIsCorrectPlayAnswer(state, questionId, answerId))

  // The order of the checks matters: being right is tested before being chosen, so a wrong pick
  // uncovers the right answer too. With a right "a" and a chosen "b", "a" gets `chosenRight`, "b"
  // gets `chosenWrong` and "c" stays plain.
  const look = () => {
    if (!isChild) return isCorrect ? rightForParent : plain
    if (!selectedAnswerId) return plain
    if (isCorrect) return chosenRight
    return answerId === selectedAnswerId ? chosenWrong : plain
  }
  const {card, text, mark} = look()

  return (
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
  )
}

/**
 * The mark lies over the card: 22 wide and 10 from the edge, it reaches 32 inwards, while the
 * title ends at 20 + 22 = 42.
 */
const styles = StyleSheet.create({mark: {position: 'absolute', top: 10, right: 10}})
