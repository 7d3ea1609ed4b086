import {useEffect, useState, type ComponentType} from 'react'
import {lendScreen, type CaptureRequest} from '@/platform/camera/captureScreen'
import type {CaptureScreenProps} from './CaptureScreen'

interface Shown {
  request: CaptureRequest
  Screen: ComponentType<CaptureScreenProps>
}

/** Covers the application with the camera when a capture kit asks for it. Nothing of that is loaded before. */
export const CaptureHost = () => {
  const [shown, show] = useState<Shown>()

  useEffect(() => {
    let latest: CaptureRequest | undefined
    return lendScreen({
      open: (request) => {
        latest = request
        import('./CaptureScreen').then(({CaptureScreen}) => {
          if (latest === request) show({request, Screen: CaptureScreen})
        }, request.failed)
      },
      close: () => {
        latest = undefined
        show(undefined)
      },
    })
  }, [])

  if (!shown) return null
  const {request, Screen} = shown
  return (
    <Screen
      target={request.target}
      onOpen={request.opened}
      onFailure={(reason) => {
        show(undefined)
        request.failed(reason)
      }}
      onEnd={(result) => {
        show(undefined)
        request.ended(result)
      }}
    />
  )
}
