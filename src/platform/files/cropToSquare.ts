/**
 * Cuts the largest centred square out of a picture and shrinks it to at most 1024 dots a side. Of
 * 3000 by 2000 dots, 500 are lost at the left and at the right, and the remaining 2000 become
 * 1024.
 */
const LARGEST_SIDE = 1024

/** The middle of a picture as JPEG. */
export async function cropToSquare(picture: Blob): Promise<Blob> {
  const bitmap = await createImageBitmap(picture)
  const side = Math.min(bitmap.width, bitmap.height)
  const size = Math.min(side, LARGEST_SIDE)
  const canvas = document.createElement('canvas')
  canvas.width = size
  canvas.height = size
  const left = (bitmap.width - side) / 2
  const top = (bitmap.height - side) / 2
  canvas.getContext('2d')?.drawImage(bitmap, left, top, side, side, 0, 0, size, size)
  bitmap.close()
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The picture can not be read'))),
      'image/jpeg',
      0.85,
    ),
  )
}
