/*
 * Confirms a mailing address with an icon, a title, a text with bold parts and a button. The outer
 * component finds out how to close the route modal and lays out the card, and the inner one draws
 * the contents and gets closeModal as a prop.
 */
import {Trans} from 'react-i18next'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModal} from '../route-modal/useModal'
import {Modal} from './Modal'
import type {CloseModalProps} from './types'

const MailingAddressConfirmedModalContent = ({closeModal}: CloseModalProps) => {
  const {t} = useTranslation('physicalCard')
  return (
    <>
      <Svg source="EmailIcon" />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30}>
        {t('mailingAddressConfirmed.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={10}>
        <Trans
          ns="physicalCard"
          i18nKey="mailingAddressConfirmed.main"
          components={{bold: <Text variant="body1-bold" />}}
        />
      </Text>
      <ZuntoButton label={t('mailingAddressConfirmed.dismissCta')} mt={30} onPress={closeModal} />
    </>
  )
}

export const MailingAddressConfirmedModal = () => {
  // Closing goes by this name, so the modal has to be opened under it too. Under another name
  // closeModal would find no matching route and leave the modal open.
  const {closeModal} = useModal({name: 'MailingAddressEditModal'})
  return (
    <Modal.Card alignItems="center" justifyContent="center">
      <MailingAddressConfirmedModalContent closeModal={closeModal} />
    </Modal.Card>
  )
}
