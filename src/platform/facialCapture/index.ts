import {useEffect} from 'react'
import {closeCaptureScreen, openCaptureScreen} from '../camera/captureScreen'
import type {UseFacialCapture} from './types'

/** Our own kit: the application's camera screen, which sees a picture and no more. */
export const useFacialCapture: UseFacialCapture = ({successEventCallback, cancelEventCallback}) => {
  useEffect(() => closeCaptureScreen, [])
  return {
    initializeFacialCapture: () =>
      openCaptureScreen('face', (captured) => {
        if (captured?.picture) successEventCallback({encodedImage: captured.picture})
        else cancelEventCallback()
      }),
  }
}
