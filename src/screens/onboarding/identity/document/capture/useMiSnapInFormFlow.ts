/*
 * Runs a document scan on the full screen and turns its result into form data. The status bar
 * slides out before the kit opens and slides in again on success, cancel, failure to start or
 * unmount. A result is mapped by toFormData and handed over after the next render, so the flow's
 * callback works with current data.
 */
import {useEffect, useEffectEvent} from 'react'
import {uhOhModal} from '@/overlays/modal-contents/uhOhModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {MiSnap, type MiSnapCaptureResult} from '@/platform/documentCapture'
import {MiSnapEvents, MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {slideStatusBar} from '@/platform/statusBar'
import type {IDVFormData} from '../types'
import {useOnNextUpdate} from './useOnNextUpdate'

interface KitCallbacks {
  successEventCallback: (result: MiSnapCaptureResult) => void
  cancelEventCallback?: (payload?: unknown) => void
}

/** Hears the capture kit for as long as the page is mounted. */
const useMiSnap = ({successEventCallback, cancelEventCallback}: KitCallbacks) => {
  // The kit's events reach the callbacks of the latest render, although the effect subscribes only
  // once. An event without a result does nothing.
  const succeed = useEffectEvent((result?: MiSnapCaptureResult) => result && successEventCallback(result))
  const cancel = useEffectEvent((payload?: unknown) => cancelEventCallback?.(payload))

  useEffect(() => {
    const subscriptions = [
      MiSnap.subscribe(MiSnapEvents.CANCEL, (payload) => cancel(payload)),
      MiSnap.subscribe(MiSnapEvents.SUCCESS, (result) => succeed(result)),
    ]
    // Each subscribe call returns the function that ends it; without this an unmounted page would
    // still hear the kit.
    return () => subscriptions.forEach((end) => end())
  }, [])

  return {initializeCapture: (docType: string) => MiSnap.initilizeMiSnap(docType)}
}

/**
 * Picks what the flow keeps of each side. A passport with encodedImage 'jpeg' gives documentType
 * and frontImage 'jpeg'; the back of a licence gives its pdf417Data as barcode, and its picture is
 * left behind.
 */
const toFormData = ({docType, encodedImage, pdf417Data}: MiSnapCaptureResult): Partial<IDVFormData> => {
  switch (docType) {
    case MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE:
    case MiSnapDocTypes.PASSPORT_DOCTYPE:
      return {documentType: docType, frontImage: encodedImage}
    case MiSnapDocTypes.DRIVERS_BACK_DOCTYPE:
      return {documentType: docType, barcode: pdf417Data}
    default:
      // A type not listed above passes on its name alone, without picture or barcode.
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

  // Resolves without a value: the captured data comes through the success event. The bar is
  // restored here only if the start fails, since the two callbacks above do it for the other
  // endings.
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
