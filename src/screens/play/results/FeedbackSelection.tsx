import {captureException} from '@/core/tracking/breadcrumbs'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {Body1} from '@/design-system/theme/typography'
import {apiClient} from '@/store/http/client'
import {Feedback, feedbackKeys, type FeedbackKey} from './Feedback'
import type {ResultsPageProps} from './types'

/** Asks how hard the trivia was. Nobody waits for the answer to arrive, or hears that it didn't. */
export const FeedbackSelection = ({trivia, addToFormData, goToNextPage}: ResultsPageProps) => {
  const choose = (key: FeedbackKey) => {
    apiClient
      .post('/feedback', {cmsTriviaId: trivia?.triviaId, feedback: Feedback[key]})
      .catch(captureException)
    addToFormData({enumFeedback: key})
    goToNextPage()
  }
  return (
    <Box alignItems="center" px={20} pb={30}>
      <Body1>How was this trivia?</Body1>
      <Box height={30} />
      {feedbackKeys.map((key) => (
        <TouchableBox
          key={key}
          card
          width={220}
          height={190}
          p={15}
          mb={20}
          alignItems="center"
          justifyContent="center"
          onPress={() => choose(key)}
        >
          <Image source={key} flex={1} width="100%" mb={10} />
          <Text variant="body0">{Feedback[key]}</Text>
        </TouchableBox>
      ))}
    </Box>
  )
}
