/*
 * Shows a picture, a title and ready-made body content above a single button that ends the modal.
 */
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {DialogCard} from './DialogCard'
import {DialogPicture} from './DialogPicture'
import type {InformationModalProps} from './types'

export const InformationModal = ({title, svg, body, button, ...picture}: InformationModalProps) => {
  const {closeModal} = useModalSlot()
  // Replaces the button's own onPress, which is spread first, so it must call that itself before
  // closing.
  const finish = () => {
    button.onPress?.()
    closeModal()
  }
  return (
    <DialogCard>
      <DialogPicture {...picture} otherwise={svg} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {title}
      </Text>
      {body}
      <ZuntoButton {...button} style={{marginTop: 30}} onPress={finish} />
    </DialogCard>
  )
}
