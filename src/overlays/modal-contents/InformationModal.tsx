import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {Container} from './Container'
import {Picture} from './Picture'
import type {InformationModalProps} from './types'

export const InformationModal = ({title, svg, body, button, ...picture}: InformationModalProps) => {
  const {closeModal} = useModalSlot()
  const finish = () => {
    button.onPress?.()
    closeModal()
  }
  return (
    <Container>
      <Picture {...picture} otherwise={svg} />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {title}
      </Text>
      {body}
      <ZuntoButton {...button} style={{marginTop: 30}} onPress={finish} />
    </Container>
  )
}
