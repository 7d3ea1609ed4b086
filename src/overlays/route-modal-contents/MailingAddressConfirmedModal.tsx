import {useModal} from '../route-modal/useModal'
import {MailingAddressConfirmedModalContent} from './MailingAddressConfirmedModalContent'
import {Modal} from './Modal'

export const MailingAddressConfirmedModal = () => {
  const {closeModal} = useModal({name: 'MailingAddressEditModal'})
  return (
    <Modal.Card alignItems="center" justifyContent="center">
      <MailingAddressConfirmedModalContent closeModal={closeModal} />
    </Modal.Card>
  )
}
