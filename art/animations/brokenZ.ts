import {ground, path, type Piece} from '../language/canvas'
import {brokenInitial, initial} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {between} from '../language/tracks'

const BREAK = 0.4
const [upper, lower] = brokenInitial()

const splinters: [x: number, y: number, turn: number, hue: HueName][] = [
  [20, 46, -160, 'yellow'],
  [100, 40, 140, 'pink'],
  [14, 74, -90, 'blue'],
  [106, 76, 110, 'yellow'],
]
const splinter = (hue: HueName): Piece => path('M-5 -3L5 -1L0 5Z', {fill: hues[hue].base, width: 2.5})

/** The initial trembles and breaks in two. */
export const brokenZ: Scene = {
  seconds: 2.5,
  parts: [
    part(ground(60, 110, 84)),
    part(
      [
        part(initial(), {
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
          x: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.12, 1.5, 'out'],
          ],
          y: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.14, 3, 'out'],
          ],
          turn: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.14, 5, 'spring'],
          ],
          pivot: [20, 20],
        }),
        part(upper, {
          opacity: [
            [0, 0],
            [BREAK, 1, 'jump'],
          ],
          x: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.1, -3, 'out'],
            [BREAK + 0.26, -2],
          ],
          y: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.1, -9, 'out'],
            [BREAK + 0.24, -3, 'in'],
            [BREAK + 0.3, -4.5, 'out'],
            [BREAK + 0.36, -3, 'in'],
          ],
          turn: [
            [0, 0],
            [BREAK, 0],
            [BREAK + 0.1, -17, 'out'],
            [BREAK + 0.24, -11, 'in'],
            [BREAK + 0.3, -13],
            [BREAK + 0.36, -11],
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
        y: 64,
        scale: [
          [0, 1.9],
          [0.16, 1.9],
          [BREAK - 0.02, 2.08],
          [BREAK + 0.1, 1.9, 'spring'],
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
          [0, 62],
          [BREAK, 62],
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
