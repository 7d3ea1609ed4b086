import type {Grey, Size} from './types'

/** From pixels of red, green, blue and opacity. */
export function greyOf(pixels: ArrayLike<number>, {width, height}: Size): Grey {
  const light = new Uint8Array(width * height)
  for (let at = 0; at < light.length; at++)
    light[at] = (pixels[at * 4] * 77 + pixels[at * 4 + 1] * 150 + pixels[at * 4 + 2] * 29) >> 8
  return {width, height, light}
}

/** The value that this share of all values doesn't exceed. */
function percentile(counts: Uint32Array, share: number): number {
  const total = counts.reduce((sum, count) => sum + count, 0)
  let passed = 0
  return counts.findIndex((count) => (passed += count) >= total * share)
}

/** A sharp edge rises within one pixel; a blurred one takes several. */
function isSharp({width, height, light}: Grey): boolean {
  const lights = new Uint32Array(256)
  const steps = new Uint32Array(256)
  for (let y = 0; y < height; y++)
    for (let x = 1; x < width; x++) {
      const at = y * width + x
      lights[light[at]]++
      steps[Math.abs(light[at] - light[at - 1])]++
    }
  const contrast = percentile(lights, 0.95) - percentile(lights, 0.05)
  return contrast > 40 && percentile(steps, 0.995) > contrast * 0.2
}

function isStill(before: Grey, now: Grey): boolean {
  if (before.light.length !== now.light.length) return false
  const change = now.light.reduce((sum, light, at) => sum + Math.abs(light - before.light[at]), 0)
  return change / now.light.length < 4
}

/** How far a document's side may lie from the outline, as a share of the picture. */
const TOLERANCE = 0.08
const EDGE = 7

/** Whether a straight edge runs along the line at this share of the picture's width. */
function hasUpright({width, height, light}: Grey, place: number): boolean {
  const from = Math.max(1, Math.round((place - TOLERANCE) * width))
  const to = Math.min(width - 2, Math.round((place + TOLERANCE) * width))
  const [top, bottom] = [Math.round(height * 0.25), Math.round(height * 0.75)]
  for (let x = from; x <= to; x++) {
    let rise = 0
    for (let y = top; y < bottom; y++) rise += light[y * width + x + 1] - light[y * width + x - 1]
    if (Math.abs(rise) / (bottom - top) > EDGE) return true
  }
  return false
}

const turn = ({width, height, light}: Grey): Grey => ({
  width: height,
  height: width,
  light: light.map((_, at) => light[(at % height) * width + Math.floor(at / height)]),
})

/** Whether something with straight sides fills the outline; a hand may cover one of them. */
function fillsOutline(picture: Grey, outline: Size): boolean {
  const turned = turn(picture)
  const sides = [
    hasUpright(picture, (1 - outline.width) / 2),
    hasUpright(picture, (1 + outline.width) / 2),
    hasUpright(turned, (1 - outline.height) / 2),
    hasUpright(turned, (1 + outline.height) / 2),
  ]
  return sides.filter(Boolean).length >= 3
}

export type Verdict = 'searching' | 'holdStill' | 'ready'

/** So long something has to be held still. */
const STILL_FOR = 700

/**
 * Looks at one glance after the other. The outline is a share of the glance; a face has none. Whoever presses the
 * button decides what belongs into the picture, and only has to hold still.
 */
export function createJudge(outline?: Size) {
  let before: Grey | undefined
  let since: number | undefined
  return (glance: Grey, now: number, isPressed = false): Verdict => {
    const isThere = isSharp(glance) && (isPressed || !outline || fillsOutline(glance, outline))
    const isHeld = isThere && before !== undefined && isStill(before, glance)
    before = glance
    since = isHeld ? (since ?? now) : undefined
    if (since !== undefined && (isPressed || now - since >= STILL_FOR)) return 'ready'
    return isThere ? 'holdStill' : 'searching'
  }
}
