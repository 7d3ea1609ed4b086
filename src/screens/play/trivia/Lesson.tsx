/*
 * Draws one lesson as a card with picture, title, rich text and, if there is one, its source. The
 * button below leads to the next page of the flow.
 */
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {LessonPicture} from '../LessonPicture'
import {Source} from '../overview/Source'
import type {TriviaPageProps} from './types'
import {WizardScreen} from '../WizardScreen'

export const Lesson = ({index, lessons, goToNextPage}: TriviaPageProps) => {
  // The lessons are the first steps of the flow, so the step's index is also the lesson's: step 0
  // shows `lessons[0]`.
  const {imagePath, title, content, source} = lessons[index]
  return (
    <WizardScreen footer={<ZuntoButton label="Next" onPress={goToNextPage} />}>
      <Card>
        <LessonPicture path={imagePath} height={140} mb={20} />
        <Text variant="h1" accessibilityRole="header" textAlign="center">
          {title}
        </Text>
        {richTextNodeToJSX(content)}
        {source ? <Source source={source} /> : null}
      </Card>
    </WizardScreen>
  )
}
