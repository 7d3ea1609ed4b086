/*
 * Introduces the next trivia in a dialog with two ways out: start it, or go back to Play. Each
 * button moves the navigation and then closes the modal.
 */
import type {ReactNode} from 'react'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {rootNavigation} from '@/navigation/rootNavigation'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {selectPlayCategoryByTriviaId} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {goToPlay} from '../goToPlay'

/**
 * Both styles are centred to match the title above them; bold differs only in its text variant.
 */
const look = {
  NORMAL: (content: ReactNode) => (
    <Text variant="body1-book" textAlign="center">
      {content}
    </Text>
  ),
  BOLD: (content: ReactNode) => (
    <Text variant="body1" textAlign="center">
      {content}
    </Text>
  ),
}

interface NextUpModalProps {
  childMemberId: string
  /**
   * Required, so the caller has to check that there is a next trivia before opening the modal.
   */
  nextAvailableTrivia: PlayTrivia
}

export const NextUpModal = ({childMemberId, nextAvailableTrivia}: NextUpModalProps) => {
  const {closeModal} = useModalSlot()
  const {triviaId, title, childTopCardContent} = nextAvailableTrivia
  const categoryId = useAppSelector(
    (state) => selectPlayCategoryByTriviaId(state, triviaId)?.categoryId ?? '',
  )

  // A reset and not a push: with index 1 the trivia is the active route and the list lies below
  // it, where going back will land.
  const start = () => {
    // The next trivia lies on the list of its topic; the finished one and its results are gone.
    rootNavigation.reset({
      index: 1,
      routes: [
        {name: 'TriviaList', params: {categoryId, childMemberId}},
        {name: 'Trivia', params: {triviaId, triviaTitle: title, childMemberId}},
      ],
    })
    // The modal isn't one of the routes being reset, so it is closed separately.
    closeModal()
  }
  const backToPlay = () => {
    goToPlay()
    closeModal()
  }

  // The title is plain text, while the card content is rich text and goes through the styles
  // above.
  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center">
        Next Up!
      </Text>
      <Text variant="body1" textAlign="center">
        {title}
      </Text>
      {richTextNodeToJSX(childTopCardContent, look)}
      <Image source="bookWormMonster" height={95} my={20} />
      <ZuntoButton label="Let's Go!" onPress={start} />
      <ZuntoButton theme="secondary" label="Back to Play" mt={10} onPress={backToPlay} />
    </DialogCard>
  )
}
