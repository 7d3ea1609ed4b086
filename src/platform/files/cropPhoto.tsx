/*
 * Asks a person for a frame and cuts that square out of a picture as JPEG. The bitmap is decoded
 * once and serves both the sheet and the final drawing. The sheet gets a React root of its own in
 * a new element, so cropPhoto can be called from outside any component.
 */
import {createRoot} from 'react-dom/client'
import {CropSheet} from './CropSheet'
import {cutOf, type CropFrame} from './cropFrame'

const LARGEST_SIDE = 1024

const toJpeg = (picture: ImageBitmap, frame: CropFrame): Promise<Blob> => {
  const {left, top, side} = cutOf(picture, frame)
  // Larger squares shrink and smaller ones keep their size: a side of 3000 becomes 1024, one of
  // 300.4 becomes 300.
  const size = Math.round(Math.min(side, LARGEST_SIDE))
  const canvas = document.createElement('canvas')
  canvas.width = size
  canvas.height = size
  const context = canvas.getContext('2d')
  if (context) {
    // JPEG knows no transparency, and would turn it black.
    context.fillStyle = 'white'
    context.fillRect(0, 0, size, size)
    context.drawImage(picture, left, top, side, side, 0, 0, size, size)
  }
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The picture can not be read'))),
      'image/jpeg',
      0.85,
    ),
  )
}

const askForFrame = (picture: ImageBitmap) =>
  new Promise<CropFrame | null>((resolve) => {
    const place = document.body.appendChild(document.createElement('div'))
    const root = createRoot(place)
    const finish = (frame: CropFrame | null) => {
      root.unmount()
      place.remove()
      resolve(frame)
    }
    root.render(<CropSheet picture={picture} onChoose={finish} onCancel={() => finish(null)} />)
  })

/** Lets the person move and zoom the picture in its circle. Null when they cancel. */
export async function cropPhoto(file: Blob): Promise<Blob | null> {
  const picture = await createImageBitmap(file)
  try {
    const frame = await askForFrame(picture)
    return frame && (await toJpeg(picture, frame))
  } finally {
    // Closed only here, since the sheet and toJpeg both draw from it; cancelling and failing free
    // it, too.
    picture.close()
  }
}
