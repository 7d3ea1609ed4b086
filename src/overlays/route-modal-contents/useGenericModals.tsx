/*
 * Watches the store for the newest failed request and opens the error modal that it names. The
 * selector passes on failures that name a modal, an effect reacts when that failure changes, and a
 * module-level set remembers which ones were told. The set is shared by all mounts of the hook and
 * goes by object identity, so a remount repeats nothing while a new failure of the same request is
 * told. Either modal can show the failure's unknownEnd in place of its usual text.
 */
import {useEffect, useEffectEvent} from 'react'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useAppSelector, useAppDispatch} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {requestClearErrorAction} from '@/store/requests/actions'
import {lastError} from '@/store/requests/selectors'
import {ErrorModalTypeEnum, type RequestAction} from '@/store/requests/types'
import type {RootState} from '@/store/types'
import {Lottie} from '../modal-contents/Lottie'
import {NO_ANSWER} from '../modal-contents/notKnownYetModal'
import {useModal} from '../route-modal/useModal'
import {Modal} from './Modal'
import type {GenericErrorModalProps, LockCardErrorModalProps} from './types'

/** Closing it leaves the failed request's record in the store. */
export const GenericErrorModal = ({closeModal, unknownEnd}: GenericErrorModalProps) => {
  const {t} = useTranslation(['components', 'common'])
  return (
    <Modal.Card alignItems="center">
      <Lottie source={lottieAnimations.uhoh} autoPlay />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {t('genericErrorModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {unknownEnd ?? t('genericErrorModal.body')}
      </Text>
      <ZuntoButton theme="primary" label={t('common:close')} onPress={closeModal} />
    </Modal.Card>
  )
}

/**
 * With an unknownEnd the title becomes NO_ANSWER and the text is that message, for parent and
 * child alike, since saying that the lock failed would claim too much.
 */
export const LockCardErrorModal = ({closeModal, clearRequestError, unknownEnd}: LockCardErrorModalProps) => {
  const {t} = useTranslation('components')
  const {displayMessenger} = useIntercom()
  const isChild = useAppSelector(isCurrentUserChild)

  // Also takes the failed request's record out of the store, which the button of GenericErrorModal
  // doesn't do.
  const dismiss = () => {
    clearRequestError()
    closeModal()
  }
  // Goes through dismiss, so asking for support clears the error and closes the modal just as the
  // first button does.
  const contactSupport = () => {
    dismiss()
    displayMessenger()
  }
  return (
    <Modal.Card alignItems="center">
      <Svg source="GenericErrorIcon" mb={30} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={15}>
        {unknownEnd ? NO_ANSWER : t('lockCardErrorModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {unknownEnd ?? t(isChild ? 'lockCardErrorModal.childMain' : 'lockCardErrorModal.parentMain')}
      </Text>
      <ZuntoButton theme="primary" label={t('lockCardErrorModal.primaryCta')} onPress={dismiss} />
      <PaddingView factor={1} />
      <ZuntoButton theme="secondary" label={t('lockCardErrorModal.secondaryCta')} onPress={contactSupport} />
    </Modal.Card>
  )
}

/** Nothing is drawn again for a newest failure that is silent. */
const lastToldError = (state: RootState) => {
  // A silent newest failure gives undefined even if an older one names a modal; that one comes
  // back as the result once the silent one is cleared.
  const failure = lastError(state)
  return failure?.modal ? failure : undefined
}

/** A failure stays on record, and is the newest again when a later one goes. */
const told = new WeakSet<RequestAction>()

/** Opens the error modal that the newest failed request names, once for each failure. */
export const useGenericModals = () => {
  const dispatch = useAppDispatch()
  const failure = useAppSelector(lastToldError)
  const {openModal, closeModal} = useModal({name: 'ErrorModal'})

  // An effect event reads the latest openModal and closeModal, which useModal makes anew at each
  // render, without making them dependencies of the effect below.
  const showFailure = useEffectEvent(() => {
    if (!failure || told.has(failure)) return
    // Marked before opening, so that a second run of the effect for the same record, as in React's
    // Strict Mode, opens no second modal.
    told.add(failure)
    const {modal, requestId, unknownEnd} = failure
    // Bound to this failure's id, so dismissing clears this record even if another request has
    // failed in the meantime.
    const clearRequestError = () => dispatch(requestClearErrorAction(requestId))
    openModal({
      component:
        modal === ErrorModalTypeEnum.LOCK_CARD_ERROR_MODAL ? (
          <LockCardErrorModal {...{closeModal, clearRequestError, unknownEnd}} />
        ) : (
          <GenericErrorModal {...{closeModal, unknownEnd}} />
        ),
    })
  })
  // Runs on mount and whenever the selected failure changes; other renders don't reach
  // showFailure.
  useEffect(() => showFailure(), [failure])
}
