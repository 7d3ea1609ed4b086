import {ground, type Piece} from '../language/canvas'
import {confetti, heart, star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {coin, presentBox, presentLid} from '../language/things'

const OPEN = 0.42
const inside: {thing: Piece; x: number; y: number; turn: number; size: number}[] = [
  {thing: star('green'), x: 29, y: 42, turn: -16, size: 0.85},
  {thing: heart(), x: 88, y: 44, turn: 14, size: 0.8},
  {thing: coin(20), x: 59, y: 30, turn: 0, size: 1},
]

/** It shakes, it opens, and it was worth the wait. */
export const gift: Scene = {
  seconds: 3,
  parts: [
    part(ground(60, 111, 84)),
    part(confetti(48), {
      x: 60,
      y: 50,
      scale: [
        [0, 0.2],
        [OPEN, 0.2],
        [OPEN + 0.26, 1, 'out'],
      ],
      opacity: [
        [0, 0],
        [OPEN, 1, 'jump'],
      ],
      turn: [
        [0, -20],
        [OPEN, -20],
        [1, 6, 'out'],
      ],
    }),
    ...inside.map(({thing, x, y, turn, size}, i) =>
      part(thing, {
        x: [
          [0, 60],
          [OPEN, 60],
          [OPEN + 0.18, x, 'out'],
        ],
        y: [
          [0, 88],
          [OPEN + i * 0.02, 88],
          [OPEN + 0.2, y - 6, 'out'],
          [OPEN + 0.34, y],
          [OPEN + 0.46, y - 3],
          [1, y],
        ],
        turn: [
          [0, turn - 90],
          [OPEN, turn - 90],
          [OPEN + 0.3, turn, 'out'],
        ],
        scale: [
          [0, 0],
          [OPEN, 0],
          [OPEN + 0.16, size, 'spring'],
        ],
      }),
    ),
    part(
      [
        part(presentBox()),
        part(presentLid(), {
          pivot: [33, -2],
          y: [
            [0, 0],
            [0.36, 0],
            [OPEN, -8, 'out'],
            [OPEN + 0.14, 2, 'in'],
          ],
          x: [
            [0, 0],
            [0.36, 0],
            [OPEN + 0.14, 4],
          ],
          turn: [
            [0, 0],
            [0.36, 0],
            [OPEN + 0.06, 72, 'out'],
            [OPEN + 0.16, 64],
            [OPEN + 0.22, 67],
          ],
        }),
      ],
      {
        x: 58,
        y: 74,
        pivot: [0, 34],
        turn: [
          [0, 0],
          [0.1, 0],
          [0.14, -6],
          [0.19, 6],
          [0.24, -7],
          [0.29, 7],
          [0.34, 0],
        ],
        scale: [
          [0, [1.04, 1.04]],
          [0.32, [1.04, 1.04]],
          [0.37, [1.12, 0.92]],
          [OPEN + 0.02, [0.98, 1.1], 'out'],
          [OPEN + 0.12, [1.04, 1.04], 'spring'],
        ],
      },
    ),
  ],
}
