/*
 * Offers a parent two rarer actions for a child's cards and opens the navigator for the chosen
 * one. The modal changes no card itself.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Select, type OptionValue} from '@/design-system/components/Select'
import {navigate} from '@/routing/navigation'
import {Modal} from '@/overlays/route-modal-contents/Modal'

interface CardControlsContextModalProps {
  /**
   * Called by the close button alone; choosing an option navigates without calling it.
   */
  onClose: () => void
  childMemberId: string
}

/** What a parent does with a child's cards less often. */
export const CardControlsContextModal = ({onClose, childMemberId}: CardControlsContextModalProps) => {
  const {t} = useTranslation('physicalCard')
  // Both targets need the same child, so they share these params.
  const params = {childMemberId}
  // Everything but 'newCardRequest' leads to LockAllCards, so a third option needs a branch of its
  // own here.
  const open = (option: OptionValue) =>
    option === 'newCardRequest'
      ? navigate('RequestNewCardNavigator', {screen: 'RequestNewCard', params})
      : navigate('ReportTransactionsNavigator', {screen: 'LockAllCards', params})

  return (
    <Modal.Card pt={50}>
      <Modal.CloseX onPress={onClose} />
      <Select onSelect={open}>
        <Select.Option value="newCardRequest">{t('cardControlContextMenu.requestNewCard')}</Select.Option>
        <Select.Option value="reportUnauthorizedTransaction">
          {t('cardControlContextMenu.reportUnauthorizedTransaction')}
        </Select.Option>
      </Select>
    </Modal.Card>
  )
}
