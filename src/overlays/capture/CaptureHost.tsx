import {useEffect, useRef, useState, type ComponentType} from 'react'
import {lendScreen, type CaptureRequest} from '@/platform/camera/captureScreen'
import {updates} from '@/platform/updates'
import type {CaptureScreenProps} from './CaptureScreen'

interface Shown {
  request: CaptureRequest
  Screen: ComponentType<CaptureScreenProps>
}

const load = () => import('./CaptureScreen')

/** Covers the application with the camera when a capture kit asks for it. Nothing of that is loaded before. */
export const CaptureHost = () => {
  const [shown, show] = useState<Shown>()
  const latest = useRef<CaptureRequest | undefined>(undefined)

  const close = () => {
    latest.current = undefined
    show(undefined)
  }

  useEffect(
    () =>
      lendScreen({
        // What fails now is tried again when the camera opens.
        prepare: () => void load().catch(() => {}),
        open: (request) => {
          latest.current = request
          updates.load(load).then(({CaptureScreen}) => {
            if (latest.current === request) show({request, Screen: CaptureScreen})
          }, request.fail)
        },
        close,
      }),
    [],
  )

  if (!shown) return null
  const {request, Screen} = shown
  return (
    <Screen
      target={request.target}
      onFailure={(reason) => {
        close()
        request.fail(reason)
      }}
      onEnd={(result) => {
        close()
        request.end(result)
      }}
    />
  )
}
