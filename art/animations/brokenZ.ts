/*
 * Plays a break once over 2.5 seconds. The whole mark shakes and swells, then gives way in a
 * single step to two halves that lie exactly where it was. The upper half is thrown up and bounces
 * to rest, the lower one only tips, and four splinters fly off. Both halves sit in the group that
 * shook, while the splinters move on the scene's own scale.
 */
import {ground, path, type Piece} from '../language/canvas'
import {brokenInitial, initial} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {between} from '../language/tracks'

/**
 * The moment of the break, 1 second in. Nearly every later key is counted from it, and the last of
 * them, 0.42 after it, must stay below 1.
 */
const BREAK = 0.4
/**
 * Scale of the group, which also enlarges the moves inside it: the upper half's rise of 14 covers
 * 23.8 on the scene.
 */
const SIZE = 1.7
/**
 * Shared by the whole mark and its halves, so that the lines don't change weight at the swap.
 */
const look = {width: 2.7}
const [upper, lower] = brokenInitial(look)

/**
 * Here x is where a splinter ends, but y only sets the top of its arc, 16 higher: the first peaks
 * at 42, then drops to 105 like the others.
 */
const splinters: [x: number, y: number, turn: number, hue: HueName][] = [
  [14, 58, -160, 'yellow'],
  [106, 50, 140, 'pink'],
  [10, 82, -90, 'blue'],
  [110, 80, 110, 'yellow'],
]
const splinter = (hue: HueName): Piece => path('M-5 -3L5 -1L0 5Z', {fill: hues[hue].base, width: 2.5})

/** The initial trembles and breaks in two. */
export const brokenZ: Scene = {
  seconds: 2.5,
  parts: [
    part(ground(60, 110, 84)),
    part(
      [
        part(initial(look), {
          opacity: [
            [0, 1],
            [BREAK, 0, 'jump'],
          ],
        }),
        part(lower, {
          opacity: [
            [0, 0],
            [BREAK, 1, 'jump'],
          ],
          pivot: [20, 20],
          turn: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.14, 4, 'spring'],
          ],
        }),
        part(upper, {
          opacity: [
            [0, 0],
            [BREAK, 1, 'jump'],
          ],
          x: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.24, -5],
          ],
          y: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.1, -14, 'out'],
            [BREAK + 0.24, -8, 'in'],
            [BREAK + 0.3, -10, 'out'],
            [BREAK + 0.36, -8, 'in'],
          ],
          turn: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.1, -20, 'out'],
            [BREAK + 0.24, -13, 'in'],
            [BREAK + 0.3, -15],
            [BREAK + 0.36, -13],
          ],
        }),
      ],
      {
        x: [
          [0, 60],
          [0.16, 60],
          [0.2, 57],
          [0.24, 63],
          [0.28, 56],
          [0.32, 64],
          [0.36, 57],
          [BREAK, 60],
        ],
        y: 73,
        scale: [
          [0, SIZE],
          [0.16, SIZE],
          [BREAK - 0.02, SIZE * 1.08],
          [BREAK + 0.1, SIZE, 'spring'],
        ],
      },
    ),
    ...splinters.map(([x, y, turn, hue]) =>
      part(splinter(hue), {
        x: [
          [0, 60],
          [BREAK, 60],
          [BREAK + 0.3, x, 'out'],
        ],
        y: [
          [0, 66],
          [BREAK, 66],
          [BREAK + 0.14, y - 16, 'out'],
          [BREAK + 0.4, 105, 'in'],
        ],
        turn: [
          [0, 0],
          [BREAK, 0],
          [BREAK + 0.4, turn, 'linear'],
        ],
        opacity: between(BREAK, 0.99),
        scale: [
          [0, 1.1],
          [BREAK + 0.32, 1.1],
          [BREAK + 0.42, 0],
        ],
      }),
    ),
  ],
}
