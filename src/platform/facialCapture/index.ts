import {useEffect} from 'react'
import {captureOnScreen, closeCaptureScreen} from '../camera/captureScreen'

interface FacialCaptureCallbacks {
  /** A sharp JPEG of the face, in base64. */
  successEventCallback: (result: {encodedImage: string}) => void
  cancelEventCallback: () => void
}

/**
 * What a kit has to give that photographs faces. It covers the application and ends with one of the two callbacks.
 * One that also proves that a living person sits there does so in its own screen, and calls back no earlier.
 */
type UseFacialCapture = (callbacks: FacialCaptureCallbacks) => {
  /** Rejects when the camera fails. */
  initializeFacialCapture: () => Promise<void>
}

/** Our own kit: the application's camera screen, which sees a picture and no more. */
export const useFacialCapture: UseFacialCapture = ({successEventCallback, cancelEventCallback}) => {
  useEffect(() => closeCaptureScreen, [])
  return {
    async initializeFacialCapture() {
      const captured = await captureOnScreen('face')
      if (captured?.picture) successEventCallback({encodedImage: captured.picture})
      else cancelEventCallback()
    },
  }
}
