/*
 * Builds the modal that tells a child the answers weren't saved, with one button that opens the
 * trivia again and one that has no handler of its own.
 */
import {Text} from '@/design-system/components/Text'
import {ChoicesModal} from '@/overlays/modal-contents/ChoicesModal'
import {openTrivia} from '../openTrivia'

interface Props {
  childMemberId: string
  triviaId: string
  triviaTitle: string
}

export const UnfinishedTriviaModal = ({childMemberId, triviaId, triviaTitle}: Props) => (
  <ChoicesModal
    image="confusedMonster"
    body={
      <>
        <Text variant="h2">Uh oh!</Text>
        {'\n\n'}
        <Text variant="body0-book">
          You closed the app before we could save your answers! Go back to the trivia and try again.
        </Text>
      </>
    }
    buttons={[
      {
        label: 'Go to Trivia',
        // The bookmark's triviaTitle is handed on under the name title, as openTrivia takes it.
        onPress: () => openTrivia(childMemberId, {triviaId, title: triviaTitle}),
      },
      {label: 'Close', theme: 'secondary'},
    ]}
  />
)
