/*
 * Draws a centred card with an animation, a translated title and body, and one button that calls
 * the closeModal it is given. It keeps no state and dispatches nothing, so what closing means is
 * up to whoever opens it.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Lottie} from '../modal-contents/Lottie'
import {Modal} from './Modal'
import type {CloseModalProps} from './types'

/** Closing it leaves the failed request's record in the store. */
export const GenericErrorModal = ({closeModal}: CloseModalProps) => {
  // Keys without a prefix belong to components; the button's label comes from common and so is
  // written with that prefix.
  const {t} = useTranslation(['components', 'common'])
  return (
    <Modal.Card alignItems="center">
      <Lottie source={lottieAnimations.uhoh} autoPlay />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {t('genericErrorModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {t('genericErrorModal.body')}
      </Text>
      <ZuntoButton theme="primary" label={t('common:close')} onPress={closeModal} />
    </Modal.Card>
  )
}
