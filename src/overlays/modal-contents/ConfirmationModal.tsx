/*
 * Asks a yes-or-no question and closes the modal on either answer, before the matching callback
 * runs. Both buttons go through this component's handlers, so callers need not close the modal
 * themselves.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '../modal-slot/ModalContext'
import {DialogCard} from './DialogCard'
import type {ConfirmationModalProps} from './types'

export const ConfirmationModal = ({title, body, children, onSuccess, onRefusal}: ConfirmationModalProps) => {
  const {closeModal} = useModalSlot()
  const confirm = () => {
    // The slot is free before the action runs: it may open the next modal.
    closeModal({overridInteractionManager: true})
    onSuccess()
  }
  // A refusal closes without the option that confirm passes, and onRefusal may be absent.
  const refuse = () => {
    closeModal()
    onRefusal?.()
  }
  // An empty body is left out along with its margin; children stand between it and the buttons.
  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {title}
      </Text>
      {body ? (
        <Text variant="body1-book" textAlign="center" mb={30}>
          {body}
        </Text>
      ) : null}
      {children}
      <Box flexDirection="row" width="100%">
        <ZuntoButton flex={1} m={5} theme="secondary" label="No" onPress={refuse} />
        <ZuntoButton flex={1} m={5} label="Yes" onPress={confirm} />
      </Box>
    </DialogCard>
  )
}
