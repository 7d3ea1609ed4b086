import type {CropFrame, PhotoSize} from './cropFrame'

export interface Photo extends PhotoSize {
  uri: string
}

type Ask = (photo: Photo) => Promise<CropFrame | null>

let asked: Ask | undefined

/** The root lends its screen for the question. Gives what takes it back. */
export const lendCropScreen = (ask: Ask) => {
  asked = ask
  return () => {
    if (asked === ask) asked = undefined
  }
}

/** Lets the person move and zoom the photo in its circle. Null when they cancel. */
export const askForFrame: Ask = (photo) =>
  asked ? asked(photo) : Promise.reject(new Error('There is no screen to show the photo on'))
