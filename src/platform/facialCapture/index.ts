import {useEffect} from 'react'
import {captureOnScreen, closeCaptureScreen} from '../camera/captureScreen'
import type {UseFacialCapture} from './types'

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
