import {captureOnScreen, closeCaptureScreen, prepareCaptureScreen, type Target} from '../camera/captureScreen'
import type {DocumentCaptureKit, MiSnapCaptureResult} from './types'

export type {DocumentCaptureKit, MiSnapCaptureResult} from './types'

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
