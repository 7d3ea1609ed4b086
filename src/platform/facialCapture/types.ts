interface FacialCaptureCallbacks {
  /** A sharp JPEG of the face, in base64. */
  successEventCallback: (result: {encodedImage: string}) => void
  cancelEventCallback: () => void
}

/**
 * What a kit has to give that photographs faces. It covers the application and ends with one of the two callbacks.
 * One that also proves that a living person sits there does so in its own screen, and calls back no earlier.
 */
export type UseFacialCapture = (callbacks: FacialCaptureCallbacks) => {
  /** Rejects when the camera fails. */
  initializeFacialCapture: () => Promise<void>
}
