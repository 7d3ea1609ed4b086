/*
 * Decides which message follows a failed activation and opens it. Two paths can report a lock: the
 * effect on the stored attempt count, and onRefused once the request's end is handed over. isTold
 * is shared by both, so a lock found by the count isn't told a second time by onRefused. The
 * caller has to call onAttempt before each request, which clears that mark.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {useIntercom} from '@/core/hooks/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useModal} from '@/overlays/route-modal/useModal'
import {CardActivationErrorEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {fateOf} from '@/store/orders/fate'
import {physicalCardsState} from '@/store/physicalCards/selectors'
import type {CardActivationError} from '@/store/physicalCards/types'
import {ActivateCardErrorModal} from './ActivateCardErrorModal'

/** So many wrong codes lock the activation. */
const MAX_ATTEMPTS = 5

/** Tells why a code was refused, and at once when the card takes no more codes. `onTold` comes with each message. */
export const useActivationRefusals = (cardId: string, onTold: () => void) => {
  const {t} = useTranslation(['manageCards', 'common'])
  const {displayMessenger} = useIntercom()
  const {openModal, closeModal} = useModal({name: 'ActivateCardErrorModal'})
  const {openModal: openInSlot} = useModalSlot()
  const attempts = useAppSelector((state) => physicalCardsState(state)[cardId]?.activationAttempts ?? 0)
  /** The count tells of a locked card while the button still shows how its request ends. */
  const isTold = useRef(false)

  const tell = (
    body: string | readonly string[],
    first = {label: t('common:tryAgain'), onPress: closeModal},
  ) => {
    onTold()
    openModal({
      component: (
        <ActivateCardErrorModal
          svg="GenericErrorIcon"
          title={t('activateCard.errorModals.incorrectActivationCode.title')}
          body={body}
          buttons={[first, {label: t('common:cancel'), theme: 'secondary', onPress: closeModal}]}
        />
      ),
    })
  }

  const tellLocked = () => {
    // Set before the modal opens, whichever path got here first.
    isTold.current = true
    const contactSupport = () => {
      void displayMessenger()
      closeModal()
    }
    tell(t('activateCard.errorModals.lockedActivationCode.body', {returnObjects: true}), {
      label: t('common:contactSupport'),
      onPress: contactSupport,
    })
  }

  const watch = useEffectEvent(() => {
    // When the count goes from 4 to 5 during a request, the lock is told here right away; the
    // onRefused that follows finds isTold set and stops.
    if (attempts >= MAX_ATTEMPTS) tellLocked()
  })
  // Tied to the count alone: it runs on mount, then when the number changes, not after every
  // render.
  useEffect(() => watch(), [attempts])

  const onRefused = (error: unknown, failure: unknown) => {
    // The code may be right, and stays.
    if (fateOf(failure) !== 'refused') return openInSlot(uhOhModal)
    const type = (error as Partial<CardActivationError> | undefined)?.type
    const {WRONG_PIN_CODE_LOCKED, WRONG_PIN_CODE_WARNING} = CardActivationErrorEnum
    // Comes after the fate check, so a request whose fate isn't 'refused' still gets its own
    // modal.
    if (isTold.current) return
    if (type === WRONG_PIN_CODE_LOCKED) return tellLocked()
    const body = type === WRONG_PIN_CODE_WARNING ? 'body2' : 'body'
    tell(t(`activateCard.errorModals.incorrectActivationCode.${body}`))
  }

  return {
    onRefused,
    onAttempt: () => {
      // Without this, a lock told once would silence the refusals of later attempts.
      isTold.current = false
    },
  }
}
