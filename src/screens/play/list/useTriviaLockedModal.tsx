/*
 * Gives a function that opens a modal about a locked trivia. What it says depends on whether the
 * child has a next trivia: if so, the modal names it and its main button opens it, with closing as
 * the second choice.
 */
import {images} from '@/design-system/assets/images'
import {Text} from '@/design-system/components/Text'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import type {PlayTrivia} from '@/store/play/types'
import {openTrivia} from '../openTrivia'

const NAME = 'This trivia is locked'

/** Explains a locked trivia, and leads to the one that has to come first. */
export const useTriviaLockedModal = (childMemberId: string, nextAvailableTrivia?: PlayTrivia) => {
  const {openModal} = useModalSlot()

  const contentFor = (next: PlayTrivia) => ({
    body: (
      <>
        It looks like you need to complete <Text variant="body1-bold">{next.title}</Text> before you can do
        this trivia.
      </>
    ),
    button: {
      label: "Let's Go!",
      onPress: () => openTrivia(childMemberId, next),
    },
    secondaryButton: {label: 'Close'},
  })
  // With no next trivia there is none to name or open, so closing is all that is offered.
  const withoutNext = {body: "This trivia isn't available yet.", button: {label: 'Close'}}

  // Opens nothing by itself; the caller runs it on a press, with the next trivia of its latest
  // render.
  const openTriviaLockedModal = () =>
    openModal({
      name: NAME,
      component: (
        <ErrorModal
          imageSource={images.triviaLockedModalIcon}
          title={NAME}
          {...(nextAvailableTrivia ? contentFor(nextAvailableTrivia) : withoutNext)}
        />
      ),
    })
  return {openTriviaLockedModal}
}
