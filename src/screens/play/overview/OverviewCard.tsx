/*
 * Describes a trivia and lets the reader open it in full, even while it is locked for the child.
 * If it is locked and another trivia comes next, a notice links to that one. A locked trivia also
 * brings up an introduction to locking, unless the stored flag says that it was shown before.
 */
import {useEffect, useEffectEvent} from 'react'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {images} from '@/design-system/assets/images'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {
  selectIsTriviaOpen,
  selectLastCompletedAndNextAvailableTrivia,
  selectTriviaByTriviaId,
} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {useStorage} from '@/store/storage/useStorage'

/**
 * The line break and the empty line are part of the text and set its two paragraphs apart;
 * indenting them would put the spaces on screen.
 */
const BODY = `Your child won't be able to see this trivia yet. To ensure your child has a good foundation, preparing them for more complicated topics, we've locked this trivia.

But you're able to see it all! Go and click on any locked trivia to get a sneak peek of what they'll be learning.`

/** Explains locked trivias the first time that somebody opens one on this device. */
const useLockedIntroductionModal = (isLocked: boolean) => {
  const {openModal} = useModalSlot()
  const {storage, setValue, StorageType} = useStorage()
  // Due just while both hold: the trivia is locked, and the flag isn't set.
  const isDue = isLocked && !storage.shownLockedTriviaIntroduction

  // As an effect event it uses the modal slot and the storage of the latest render, without making
  // either a reason for the effect to run again.
  const introduce = useEffectEvent(() => {
    openModal({
      name: 'Open locked trivia introduction',
      component: (
        <ErrorModal
          imageSource={images.triviaLockedModalIcon}
          title="This trivia is locked for your child"
          body={BODY}
          button={{label: 'Close'}}
        />
      ),
    })
    // Noted on opening and not on closing, so leaving without a press on the button counts as
    // having seen it.
    setValue({key: StorageType.SHOWN_LOCKED_TRIVIA_INTRODUCTION, value: true})
  })
  // Runs after a render in which isDue has changed, so other renders of the card don't open the
  // modal again.
  useEffect(() => {
    if (isDue) introduce()
  }, [isDue])
}

/** What a trivia is about that the child hasn't completed, and what it has to complete before. */
export const OverviewCard = () => {
  const {triviaId, childMemberId} = useScreenParams('TriviaOverview')
  const trivia = useAppSelector((state) => selectTriviaByTriviaId(state, triviaId))
  // Judged for the child in the route, not for the parent who is reading.
  const isLocked = useAppSelector((state) => !selectIsTriviaOpen(state, childMemberId, triviaId))
  const {nextAvailableTrivia: next} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  useLockedIntroductionModal(isLocked)

  // Serves both the button, with this trivia, and the link, with the next one; its own triviaId
  // hides that of the route. It names the Trivia screen directly, which openTrivia reaches through
  // TriviaStack.
  const open = ({triviaId, title}: PlayTrivia) =>
    navigate('Trivia', {triviaId, triviaTitle: title, childMemberId})

  // An id that the store doesn't know leaves the card out.
  if (!trivia) return null
  return (
    <Card>
      <Text variant="body1-book" textAlign="center" mb={10}>
        {trivia.description}
      </Text>
      <ZuntoButton label="See Full Trivia" onPress={() => open(trivia)} />
      {isLocked && next ? (
        <InformationMessage style={{marginTop: 10}}>
          <Text variant="body2">
            This trivia isn't currently available to your child. It will be unlocked when your child completes{' '}
            <Text variant="body2-bold" textDecoration="underline" role="link" onPress={() => open(next)}>
              {next.title}
            </Text>
            .
          </Text>
        </InformationMessage>
      ) : null}
    </Card>
  )
}
