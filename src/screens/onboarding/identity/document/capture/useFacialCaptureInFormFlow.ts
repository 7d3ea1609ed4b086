/*
 * Joins the face capture kit to the form flow: a captured image becomes selfieImage and reaches
 * successfulCallback one render later, while a cancel is ignored.
 */
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useFacialCapture} from '@/platform/facialCapture'
import type {IDVFormData} from '../types'
import {useOnNextUpdate} from './useOnNextUpdate'

interface Callbacks {
  successfulCallback: (captured: Pick<IDVFormData, 'selfieImage'>) => void
}

export const useFacialCaptureInFormFlow = ({successfulCallback}: Callbacks) => {
  const {openModal} = useModalSlot()
  const handOver = useOnNextUpdate(successfulCallback)
  const kit = useFacialCapture({
    successEventCallback: ({encodedImage}) => handOver({selfieImage: encodedImage}),
    cancelEventCallback: () => {},
  })
  return {
    // Callers needn't catch anything: a capture that fails to start opens the modal, and
    // successfulCallback isn't called for it.
    initializeFacialCapture: () => kit.initializeFacialCapture().catch(() => openModal(uhOhModal)),
  }
}
