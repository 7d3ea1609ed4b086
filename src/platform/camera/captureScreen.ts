/** What the camera is to be held at. */
export type Target = 'licenceFront' | 'licenceBack' | 'passport' | 'face'

export interface Captured {
  /** A JPEG in base64. */
  picture?: string
  barcode?: string
}

export interface CaptureRequest {
  target: Target
  /** Without a result the person has backed out. */
  end: (result?: Captured) => void
  fail: (reason: unknown) => void
}

interface Screen {
  prepare: () => void
  open: (request: CaptureRequest) => void
  close: () => void
}

let screen: Screen | undefined

/** The root lends the capture kits its screen. Gives what takes it back. */
export function lendScreen(lent: Screen): () => void {
  screen = lent
  return () => {
    if (screen === lent) screen = undefined
  }
}

/** Somebody is about to ask for the camera: on a slow line its screen takes a while to come. */
export const prepareCaptureScreen = () => screen?.prepare()

/** Gives what was captured, or nothing when the person has backed out. Rejects when the camera fails them. */
export const captureOnScreen = (target: Target) =>
  new Promise<Captured | undefined>((end, fail) => {
    if (screen) screen.open({target, end, fail})
    else fail(new Error('There is no screen to show the camera on'))
  })

/** Whoever has asked for the camera has gone, and so does the camera. */
export const closeCaptureScreen = () => screen?.close()
