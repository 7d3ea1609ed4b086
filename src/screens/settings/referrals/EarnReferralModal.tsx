/*
 * Shows a dialog with a gift, a title, a text and one button that closes it. The texts come from
 * the "referAFriend" translations, and closing goes through the modal slot, so the dialog keeps no
 * state of its own.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Button} from '@/design-system/components/Button'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'

/** For those who joined by a friend's code: what is still to do for the reward. */
export const EarnReferralModal = () => {
  const {t} = useTranslation('referAFriend')
  // The slot that shows this dialog is also what closes it, so it has to be rendered where that
  // context is available.
  const {closeModal} = useModalSlot()
  return (
    <DialogCard>
      <Svg source="Gift" width={110} height={110} />
      <Text variant="h2" fontSize={16} mt={10} textAlign="center" accessibilityRole="header">
        {t('referEarnModal.title')}
      </Text>
      <Text variant="body1-book" fontSize={14} mt={20} textAlign="center">
        {t('referEarnModal.main')}
      </Text>
      <Button width="100%" mt={30} onPress={() => closeModal({overridInteractionManager: true})}>
        {t('referEarnModal.cta')}
      </Button>
    </DialogCard>
  )
}
