/*
 * Shows a picture, an optional title and a text, with a cross in the corner that closes the modal
 * and reports nothing to the caller.
 */
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useModalSlot} from '../modal-slot/ModalContext'
import {DialogCard} from './DialogCard'
import type {DismissableModalProps} from './types'

export const DismissableModal = ({image, title, body}: DismissableModalProps) => {
  const {closeModal} = useModalSlot()
  // The cross measures 10, and a hitSlop of 17 on each side makes 44 to touch. An image given as a
  // string is drawn as a source, anything else as it is.
  return (
    <DialogCard>
      <TouchableBox
        position="absolute"
        top={25}
        right={25}
        zIndex={1}
        hitSlop={17}
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => closeModal()}
      >
        <Image source="closeIcon" width={10} height={10} />
      </TouchableBox>
      {typeof image === 'string' ? <Image source={image} mb={30} /> : image}
      {title && (
        <Text variant="h2" accessibilityRole="header" textAlign="center" mb={20}>
          {title}
        </Text>
      )}
      <Text variant="body1-book" textAlign="center">
        {body}
      </Text>
    </DialogCard>
  )
}
