import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {interacStatusMap} from '@/store/interac/interacStatus'
import type {InteracLoadRequestStatusType} from '@/store/interac/types'

export const StatusModal = ({requestStatus}: {requestStatus: InteracLoadRequestStatusType}) => {
  const {closeModal} = useModalSlot()
  const status = interacStatusMap[requestStatus]
  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        Status: {status?.title}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {status?.description}
      </Text>
      <ZuntoButton label="Close" onPress={() => closeModal()} />
    </DialogCard>
  )
}
