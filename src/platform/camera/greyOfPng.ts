/*
 * Unpacks a PNG into one byte of light per pixel. greyOfPng reads the header, joins and unzips the
 * data, has restore undo the filter of each row, and then weighs the channels into grey. Opacity
 * is ignored.
 */
import {unzlibSync} from 'fflate'
import type {Grey} from './types'

const HEADER = 8
/** By the kind of colours that the file names. */
const CHANNELS: Record<number, number | undefined> = {0: 1, 2: 3, 4: 2, 6: 4}

/**
 * Picks the neighbour nearest to left + above - corner. With 10, 20 and 12 the guess is 18, the
 * distances are 8, 2 and 6, and above wins. Ties go to left, then above, as the format demands.
 */
const paeth = (left: number, above: number, corner: number) => {
  const guess = left + above - corner
  const [toLeft, toAbove, toCorner] = [left, above, corner].map((value) => Math.abs(guess - value))
  if (toLeft <= toAbove && toLeft <= toCorner) return left
  return toAbove <= toCorner ? above : corner
}

/** Each row is stored as what it differs by from its neighbours. */
const restore = (rows: Uint8Array, stride: number, step: number) => {
  const height = rows.length / (stride + 1)
  const bytes = new Uint8Array(stride * height)
  for (let y = 0; y < height; y++) {
    const filter = rows[y * (stride + 1)]
    for (let x = 0; x < stride; x++) {
      const at = y * stride + x
      // One `step` back is the same channel of the previous pixel. Neighbours outside the picture
      // count as 0.
      const left = x >= step ? bytes[at - step] : 0
      const above = y > 0 ? bytes[at - stride] : 0
      const corner = x >= step && y > 0 ? bytes[at - stride - step] : 0
      // The row's first byte, its filter, chooses among nothing, left, above, their mean and
      // paeth.
      const guess = [0, left, above, (left + above) >> 1, filter === 4 ? paeth(left, above, corner) : 0][
        filter
      ]
      // The array keeps the low eight bits, so 250 + 10 becomes 4, which is the sum the format
      // means.
      bytes[at] = rows[y * (stride + 1) + 1 + x] + guess
    }
  }
  return bytes
}

/** Reads the small pictures that a phone's own tools save. */
export function greyOfPng(base64: string): Grey {
  const file = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
  const numbers = new DataView(file.buffer)
  const [width, height] = [numbers.getUint32(16), numbers.getUint32(20)]
  const depth = file[24] / 8
  const channels = CHANNELS[file[25]]
  // Turns away palettes, pixels packed several to a byte, and interlaced files.
  if (!channels || depth < 1 || file[28] !== 0) throw new Error('This kind of PNG is not read')

  const packed: number[] = []
  // Around its data each chunk has 12 bytes: length, name and checksum.
  for (let at = HEADER; at < file.length; at += numbers.getUint32(at) + 12) {
    const isData = String.fromCharCode(...file.subarray(at + 4, at + 8)) === 'IDAT'
    if (isData) for (const byte of file.subarray(at + 8, at + 8 + numbers.getUint32(at))) packed.push(byte)
  }
  const step = channels * depth
  const stride = width * step
  // The data chunks form one compressed stream, so they can only be unzipped once joined.
  const rows = unzlibSync(Uint8Array.from(packed))
  const bytes = restore(rows, stride, step)

  const light = new Uint8Array(width * height)
  // Without colours all three reads fall on the same byte. At 16 bits only the high byte, which
  // comes first, is read.
  const [green, blue] = channels < 3 ? [0, 0] : [depth, 2 * depth]
  for (let at = 0; at < light.length; at++) {
    const from = at * step
    // The weights add up to 256, so white stays 255.
    light[at] = (bytes[from] * 77 + bytes[from + green] * 150 + bytes[from + blue] * 29) >> 8
  }
  return {width, height, light}
}
