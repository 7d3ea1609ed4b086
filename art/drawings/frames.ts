import {at, circle, join, path, picture, type Piece} from '../language/canvas'
import {type HueName, hues, ink} from '../language/palette'

/** A drawing composed on 120 by 120 and shown at `size` where its caller names none. */
export const icon = (size: number, ...pieces: Piece[]): string =>
  picture(120, 120, ...pieces).replace('width="120" height="120"', `width="${size}" height="${size}"`)

/** A thing with a mark at its lower right. */
export const marked = (thing: Piece, mark: Piece, scale = 1.25): Piece =>
  join(at(54, 54, thing, {scale}), at(92, 91, mark, {scale: 1.05}))

/** A thing on a calm disc, for lists. */
export const token = (hue: HueName, ...pieces: Piece[]): string =>
  icon(50, circle(60, 60, 58, {fill: hues[hue].light, width: 0}), ...pieces)

/** One colour, the reader's own, on a canvas of 24. */
export const line = (d: string, width = 2): Piece => path(d, {stroke: 'currentColor', width})
export const solid = (d: string): Piece => path(d, {fill: 'currentColor', width: 0})

const LIMB = {under: 14, over: 7.5}

/** Places a piece in a scene: what stands large keeps a fine outline. */
export const stand = (x: number, y: number, piece: Piece, look: Parameters<typeof at>[3] = {}): Piece => {
  const finer = Math.min(1, 1.2 / (look.scale ?? 1))
  const slim = piece.replace(
    /stroke="(#\w+)" stroke-width="([\d.]+)"/g,
    (whole, colour: string, text: string) => {
      const width = Number(text)
      if (width === LIMB.over)
        return `stroke="${colour}" stroke-width="${LIMB.under - (LIMB.under - width) * finer}"`
      return colour === ink && width <= 5 ? `stroke="${colour}" stroke-width="${width * finer}"` : whole
    },
  )
  return at(x, y, slim, look)
}
