/*
 * Shows a picture, a text and a column of buttons, where any button runs its own action and then
 * closes the modal.
 */
import {Fragment} from 'react'
import {Image} from '@/design-system/components/Image'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {DialogCard} from './DialogCard'
import type {ChoicesModalProps, ModalButton} from './types'

export const ChoicesModal = ({image, body, buttons}: ChoicesModalProps) => {
  const {closeModal} = useModalSlot()
  // The action runs while the modal is still open, and one that throws leaves it open. A button
  // without onPress just closes.
  const choose = ({onPress}: ModalButton) => {
    onPress?.()
    closeModal()
  }
  // The gap goes before every button but the first, so three buttons get two gaps.
  return (
    <DialogCard>
      <Image source={image} width={100} height={100} mb={30} />
      <Text variant="body1-book" textAlign="center" mb={30}>
        {body}
      </Text>
      {buttons.map((button, index) => (
        <Fragment key={index}>
          {index > 0 && <PaddingView factor={1} />}
          <ZuntoButton {...button} onPress={() => choose(button)} />
        </Fragment>
      ))}
    </DialogCard>
  )
}
