/*
 * Has sharp write one drawn picture as several kinds of PNG and checks that greyOfPng gives back
 * its size and its light.
 */
import sharp, {type Sharp} from 'sharp'
import {greyOfPng} from './greyOfPng'

/**
 * The sides differ, so mixing up width and height would show.
 */
const WIDTH = 97
const HEIGHT = 61
/** Areas, slopes and noise, so that every way of packing a row occurs. */
const valueAt = (x: number, y: number) => {
  if (y < 20) return x < 40 ? 20 : 230
  return y < 40 ? (x * 2 + y) % 256 : (x * x * 31 + y * 17 * x) % 256
}
const pixels = Buffer.from(
  Array.from({length: WIDTH * HEIGHT}, (_, at) => {
    const value = valueAt(at % WIDTH, Math.floor(at / WIDTH))
    return [value, value, value]
  }).flat(),
)

test.each([
  ['without colours', {}, (picture: Sharp) => picture.toColourspace('b-w')],
  ['with colours', {}, (picture: Sharp) => picture],
  ['with opacity', {adaptiveFiltering: true}, (picture: Sharp) => picture.ensureAlpha()],
  ['hardly packed', {compressionLevel: 0}, (picture: Sharp) => picture],
  ['of 16 bits', {}, (picture: Sharp) => picture.toColourspace('rgb16')],
])('a picture %s is read as it was drawn', async (_, options, prepare) => {
  const drawn = sharp(pixels, {raw: {width: WIDTH, height: HEIGHT, channels: 3}})
  const file = await prepare(drawn).png(options).toBuffer()
  const {width, height, light} = greyOfPng(file.toString('base64'))
  expect([width, height]).toEqual([WIDTH, HEIGHT])
  // The three bytes of a pixel are equal, so the first of them is the value that was drawn.
  const furthest = light.reduce((most, value, at) => Math.max(most, Math.abs(value - pixels[at * 3])), 0)
  // Equal channels come through the weighting of greyOfPng unchanged; the one step allowed is for
  // rounding when sharp converts the colours.
  expect(furthest).toBeLessThanOrEqual(1)
})
