/*
 * Opens an explanatory modal when a locked trivia is shown and the stored flag says that it hasn't
 * been explained yet.
 */
import {useEffect, useEffectEvent} from 'react'
import {images} from '@/design-system/assets/images'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useStorage} from '@/store/storage/useStorage'

const BODY = `Your child won't be able to see this trivia yet. To ensure your child has a good foundation, preparing them for more complicated topics, we've locked this trivia.

But you're able to see it all! Go and click on any locked trivia to get a sneak peek of what they'll be learning.`

/** Explains locked trivias the first time that somebody opens one on this device. */
export const useLockedIntroductionModal = (isLocked: boolean) => {
  const {openModal} = useModalSlot()
  const {storage, setValue, StorageType} = useStorage()
  const isDue = isLocked && !storage.shownLockedTriviaIntroduction

  // An effect event, so it uses the current modal and storage functions without making the effect
  // depend on them.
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
    // Stored on opening, not on closing, so the modal counts as shown even if the app quits while
    // it is up. Once the flag is set, isDue turns false and the effect does nothing.
    setValue({key: StorageType.SHOWN_LOCKED_TRIVIA_INTRODUCTION, value: true})
  })
  useEffect(() => {
    if (isDue) introduce()
  }, [isDue])
}
