import type {Ref} from 'react'

export interface Size {
  width: number
  height: number
}

/** The middle of what the camera shows, in shares of its width and height. */
export type Middle = Size

/** A small picture without colours, row by row, from 0 (black) to 255. */
export interface Grey extends Size {
  light: Uint8Array
}

export interface CameraHandle {
  /** A quick look, to judge by. */
  look: (middle: Middle) => Promise<Grey>
  /**
   * Takes the picture: an upright JPEG in base64. A document that is shown turned has its top at the right.
   * Nothing of it stays on the device.
   */
  take: (middle: Middle, isTurned?: boolean) => Promise<string>
}

/** A live camera that fills its place. It is released when it goes. */
export interface CameraProps {
  ref: Ref<CameraHandle>
  facing: 'front' | 'back'
  /** Is told the shape of what the camera shows, and again whenever that changes. */
  onOpen: (shape: Size) => void
  onFailure: (reason: unknown) => void
  /** Looks for the bar code of a licence. */
  onBarcode?: (text: string) => void
}
