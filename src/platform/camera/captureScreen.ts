/** What the camera is to be held at. */
export type Target = 'licenceFront' | 'licenceBack' | 'passport' | 'face'

export interface Captured {
  /** A JPEG in base64. */
  picture?: string
  barcode?: string
}

export interface CaptureRequest {
  target: Target
  /** The camera shows something. */
  opened: () => void
  failed: (reason: unknown) => void
  /** Without a result the person has backed out. */
  ended: (result?: Captured) => void
}

interface Screen {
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

/** Resolves as soon as the camera runs, rejects when it can't; the result comes later. */
export const openCaptureScreen = (target: Target, ended: CaptureRequest['ended']) =>
  new Promise<void>((opened, failed) => {
    if (screen) screen.open({target, opened, failed, ended})
    else failed(new Error('There is no screen to show the camera on'))
  })

/** Whoever has asked for the camera has gone, and so does the camera. */
export const closeCaptureScreen = () => screen?.close()
