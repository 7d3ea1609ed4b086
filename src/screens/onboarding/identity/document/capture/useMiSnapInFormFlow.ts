import {useEffect} from 'react'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import type {MiSnapCaptureResult} from '@/platform/documentCapture'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {slideStatusBar} from '@/platform/statusBar'
import type {IDVFormData} from '../types'
import {useMiSnap} from './useMiSnap'
import {useOnNextUpdate} from './useOnNextUpdate'

const toFormData = ({docType, encodedImage, pdf417Data}: MiSnapCaptureResult): Partial<IDVFormData> => {
  switch (docType) {
    case MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE:
    case MiSnapDocTypes.PASSPORT_DOCTYPE:
      return {documentType: docType, frontImage: encodedImage}
    case MiSnapDocTypes.DRIVERS_BACK_DOCTYPE:
      return {documentType: docType, barcode: pdf417Data}
    default:
      return {documentType: docType}
  }
}

interface Callbacks {
  successfulCallback: (captured: Partial<IDVFormData>) => void
  cancelledCallback?: () => void
}

/** Hands the whole screen to the capture kit, and what it returns to the flow. */
export const useMiSnapInFormFlow = ({successfulCallback, cancelledCallback}: Callbacks) => {
  const {openModal} = useModalSlot()
  const handOver = useOnNextUpdate(successfulCallback)
  const kit = useMiSnap({
    successEventCallback: (result) => {
      slideStatusBar('in')
      handOver(toFormData(result))
    },
    cancelEventCallback: () => {
      slideStatusBar('in')
      cancelledCallback?.()
    },
  })

  // Whoever is signed out meanwhile hears of no end.
  useEffect(() => () => slideStatusBar('in'), [])

  const initializeCapture = async (docType: string) => {
    slideStatusBar('out')
    try {
      await kit.initializeCapture(docType)
    } catch {
      slideStatusBar('in')
      openModal(uhOhModal)
    }
  }
  return {initializeCapture}
}
