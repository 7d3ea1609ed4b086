import {at, join, oval, path, type Piece} from '../language/canvas'
import {type Monster, monster} from '../language/monster'
import {type HueName, hues, ink} from '../language/palette'
import {field} from '../pictures/frame'

/** A topic's monster with what it does: 200 by 200. */
export const topic = (...pieces: Piece[]) => field(200, 200, at(0, 0, join(...pieces), {scale: 1.5}))

/** A moment of a lesson on a soft patch of colour: 260 by 140. */
export const scene = (hue: HueName, ...pieces: Piece[]) =>
  field(
    260,
    140,
    path(
      'M-122 6C-126 -36 -78 -64 -16 -67C54 -71 122 -54 126 -4C129 36 104 66 64 66H-66C-98 66 -119 42 -122 6Z',
      {
        fill: hues[hue].light,
        width: 0,
      },
    ),
    ...pieces,
  )

const FLOOR = 54

/** Stands on a scene's floor; `foot` is how far the piece reaches below its middle. */
export const on = (x: number, foot: number, piece: Piece, scale = 1, turn = 0) =>
  join(
    oval(x, FLOOR, 32 * scale, 4 * scale, {fill: ink, width: 0, opacity: 0.12}),
    at(x, FLOOR - foot * scale, piece, {scale, turn}),
  )

export const someone = (x: number, look: Monster, scale = 0.95) => on(x, 46, monster(look), scale)
