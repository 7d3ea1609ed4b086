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
export interface DocumentCaptureKit {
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
