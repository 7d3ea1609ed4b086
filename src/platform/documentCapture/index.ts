import {captureOnScreen, closeCaptureScreen, prepareCaptureScreen, type Target} from '../camera/captureScreen'

export interface MiSnapCaptureResult {
  /** One of the kit's document types. */
  docType: string
  /** A sharp and upright JPEG of the document, in base64. */
  encodedImage?: string
  /** What the bar code of a licence's back says. */
  pdf417Data?: string
}

/**
 * What a kit has to give that photographs documents. Its capture screen covers the application, and it ends with
 * one of the two events. Nothing of what it has seen may stay on the device.
 */
interface DocumentCaptureKit {
  DRIVERS_FRONT_DOCTYPE: string
  DRIVERS_BACK_DOCTYPE: string
  PASSPORT_DOCTYPE: string
  FINISHED_RETURNING_IMAGE_EVENT: string
  CANCEL_EVENT: string
  /** Opens the capture screen; rejects when the camera fails, and then neither event comes. */
  initilizeMiSnap(docType: string): Promise<void>
  /** Gives what ends the subscription. */
  subscribe(event: string, listener: (payload?: MiSnapCaptureResult) => void): () => void
}

const FINISHED = 'FINISHED_RETURNING_IMAGE_EVENT'
const CANCELLED = 'CANCEL_EVENT'

const TARGETS: Record<string, Target | undefined> = {
  DRIVERS_FRONT_DOCTYPE: 'licenceFront',
  DRIVERS_BACK_DOCTYPE: 'licenceBack',
  PASSPORT_DOCTYPE: 'passport',
}

const listeners = new Set<{event: string; hear: (payload?: MiSnapCaptureResult) => void}>()

const report = (event: string, payload?: MiSnapCaptureResult) =>
  [...listeners].filter((listener) => listener.event === event).forEach(({hear}) => hear(payload))

/** Our own kit: the application's camera screen. */
export const MiSnap: DocumentCaptureKit = {
  DRIVERS_FRONT_DOCTYPE: 'DRIVERS_FRONT_DOCTYPE',
  DRIVERS_BACK_DOCTYPE: 'DRIVERS_BACK_DOCTYPE',
  PASSPORT_DOCTYPE: 'PASSPORT_DOCTYPE',
  FINISHED_RETURNING_IMAGE_EVENT: FINISHED,
  CANCEL_EVENT: CANCELLED,
  async initilizeMiSnap(docType) {
    const target = TARGETS[docType]
    if (!target) throw new Error('There is no such type of document')
    const captured = await captureOnScreen(target)
    if (captured) report(FINISHED, {docType, encodedImage: captured.picture, pdf417Data: captured.barcode})
    else report(CANCELLED)
  },
  subscribe(event, hear) {
    const listener = {event, hear}
    listeners.add(listener)
    prepareCaptureScreen()
    return () => {
      listeners.delete(listener)
      if (listeners.size === 0) closeCaptureScreen()
    }
  },
}
