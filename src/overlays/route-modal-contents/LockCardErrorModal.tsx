/*
 * Tells the user that locking a card failed, in words that depend on whether the current user is a
 * child. Both buttons end in dismiss, which clears the request's error and closes the modal; the
 * second one then opens the messenger too. The caller supplies both callbacks, and the component
 * keeps no state of its own.
 */
import {useIntercom} from '@/core/hooks/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {Modal} from './Modal'
import type {LockCardErrorModalProps} from './types'

export const LockCardErrorModal = ({closeModal, clearRequestError}: LockCardErrorModalProps) => {
  const {t} = useTranslation('components')
  const {displayMessenger} = useIntercom()
  const isChild = useAppSelector(isCurrentUserChild)

  const dismiss = () => {
    clearRequestError()
    closeModal()
  }
  // Dismisses first, so that the error is cleared and the card told to close before the messenger
  // is asked to appear.
  const contactSupport = () => {
    dismiss()
    displayMessenger()
  }
  return (
    <Modal.Card alignItems="center">
      <Svg source="GenericErrorIcon" mb={30} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={15}>
        {t('lockCardErrorModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {t(isChild ? 'lockCardErrorModal.childMain' : 'lockCardErrorModal.parentMain')}
      </Text>
      <ZuntoButton theme="primary" label={t('lockCardErrorModal.primaryCta')} onPress={dismiss} />
      <PaddingView factor={1} />
      <ZuntoButton theme="secondary" label={t('lockCardErrorModal.secondaryCta')} onPress={contactSupport} />
    </Modal.Card>
  )
}
