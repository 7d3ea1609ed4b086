/*
 * Shakes a present, throws off its lid and lets three things rise out of it, all within 3 seconds.
 * The confetti and the things are painted before the box, which hides them until they clear its
 * edge. The box slides left from 58 to 46 as it opens, while the lid tumbles down on the right.
 */
import {ground, type Piece} from '../language/canvas'
import {confetti, heart, star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {coin, presentBox, presentLid} from '../language/things'

/**
 * The things and the confetti start here, 1.26 seconds in. The lid already lifts at 0.36, so a
 * change to this time must keep it later than that and than the crouch at 0.37.
 */
const OPEN = 0.42
/**
 * Where each thing comes to rest, and how. It starts a quarter turn earlier and overshoots before
 * it settles: the heart rises from 88 to 28, sinks to 33, lifts to 30 and ends at 33. Each next
 * one leaves 0.02 later.
 */
const inside: {thing: Piece; x: number; y: number; turn: number; size: number}[] = [
  {thing: star('green'), x: 20, y: 50, turn: -16, size: 0.8},
  {thing: heart(), x: 78, y: 33, turn: 14, size: 0.7},
  {thing: coin(20), x: 47, y: 36, turn: 0, size: 0.9},
]

/** It shakes, it opens, and it was worth the wait. */
export const gift: Scene = {
  seconds: 3,
  parts: [
    part(ground(60, 111, 84)),
    part(confetti(46), {
      x: 58,
      y: 58,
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
          [0, 57],
          [OPEN, 57],
          [OPEN + 0.18, x, 'out'],
        ],
        y: [
          [0, 88],
          [OPEN + i * 0.02, 88],
          [OPEN + 0.2, y - 5, 'out'],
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
          pivot: [0, -12],
          x: [
            [0, 0],
            [0.36, 0],
            [OPEN + 0.2, 44, 'linear'],
          ],
          y: [
            [0, 0],
            [0.36, 0],
            [OPEN + 0.06, -34, 'out'],
            [OPEN + 0.2, 15, 'in'],
          ],
          turn: [
            [0, 0],
            [0.36, 0],
            [OPEN + 0.2, 96, 'linear'],
            [OPEN + 0.26, 78, 'out'],
            [OPEN + 0.32, 82],
          ],
        }),
      ],
      {
        x: [
          [0, 58],
          [0.36, 58],
          [OPEN + 0.16, 46],
        ],
        y: 76,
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
          [0, [0.96, 0.96]],
          [0.32, [0.96, 0.96]],
          [0.37, [1.04, 0.85]],
          [OPEN + 0.02, [0.9, 1.02], 'out'],
          [OPEN + 0.12, [0.96, 0.96], 'spring'],
        ],
      },
    ),
  ],
}
