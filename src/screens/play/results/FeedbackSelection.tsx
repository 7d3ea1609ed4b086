/*
 * Offers one card for each feedback key, and on a press sends the choice, keeps it in the form and
 * turns the page.
 */
import {StyleSheet} from 'react-native'
import {captureException} from '@/core/tracking/breadcrumbs'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {Body1} from '@/design-system/theme/typography'
import {apiClient} from '@/store/http/client'
import {PlayCard} from '../PlayCard'
import {WizardScreen} from '../WizardScreen'
import {Feedback, feedbackKeys, type FeedbackKey} from './Feedback'
import type {ResultsPageProps} from './types'

/** Asks how hard the trivia was. Nobody waits for the answer to arrive, or hears that it didn't. */
export const FeedbackSelection = ({trivia, addToFormData, goToNextPage}: ResultsPageProps) => {
  const choose = (key: FeedbackKey) => {
    // The request isn't awaited, so a slow or failed one can't hold the child up; a failure is
    // only captured. The back end gets the words, such as "Too easy", and not the key TOO_EASY.
    apiClient
      .post('/feedback', {cmsTriviaId: trivia?.triviaId, feedback: Feedback[key]})
      .catch(captureException)
    // Stored before the page turns, because the thanks page picks its picture and words by this
    // key.
    addToFormData({enumFeedback: key})
    goToNextPage()
  }
  return (
    <WizardScreen>
      <Body1 style={styles.question}>How was this trivia?</Body1>
      {feedbackKeys.map((key) => (
        <PlayCard
          key={key}
          width={220}
          height={190}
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

const styles = StyleSheet.create({question: {textAlign: 'center', marginBottom: 30}})
