/*
 * Shows the selfie page and runs the face capture from its button. An image that comes back waits
 * in useOnNextUpdate until the page has been drawn again; then it is put in the form data and the
 * flow moves on. A capture that can't start ends in the uh-oh modal, and a cancelled one changes
 * nothing here.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useFacialCapture} from '@/platform/facialCapture'
import {Container, Paragraph, SelfieIcon, Title, Wrapper} from '../layout'
import type {IDVFormData, DocumentStepProps} from '../types'
import {useOnNextUpdate} from './useOnNextUpdate'

interface Callbacks {
  successfulCallback: (captured: Pick<IDVFormData, 'selfieImage'>) => void
}

const useFacialCaptureInFormFlow = ({successfulCallback}: Callbacks) => {
  const {openModal} = useModalSlot()
  // The kit answers outside a render, so the image goes through here and meets the addToFormData
  // and goToNextPage of the next render, not those of the render that was pressed.
  const handOver = useOnNextUpdate(successfulCallback)
  const kit = useFacialCapture({
    successEventCallback: ({encodedImage}) => handOver({selfieImage: encodedImage}),
    cancelEventCallback: () => {},
  })
  return {
    // The rejection is dealt with here, so the button can drop the promise with void.
    initializeFacialCapture: () => kit.initializeFacialCapture().catch(() => openModal(uhOhModal)),
  }
}

const ADVICE = `Keep your face within the circle and blink when prompted.

We'll only use this to compare your face to your photo ID.`

export const TakeSelfieCard = ({addToFormData, goToNextPage}: DocumentStepProps) => {
  const {t} = useTranslation('common')
  const {initializeFacialCapture} = useFacialCaptureInFormFlow({
    successfulCallback: (captured) => {
      addToFormData(captured)
      goToNextPage()
    },
  })
  return (
    <Wrapper>
      <Container>
        <SelfieIcon />
        <Title>Take A Selfie</Title>
        <Paragraph mb={30}>{ADVICE}</Paragraph>
        <ZuntoButton label={t('next')} onPress={() => void initializeFacialCapture()} />
      </Container>
    </Wrapper>
  )
}
