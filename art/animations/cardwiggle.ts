/*
 * Shows a card that wiggles for the first third of 5 seconds, then flips twice while stars pop up
 * around it. Two cards share one group, and the visible one is exchanged at 0.55 and 0.79, when
 * the flip has squeezed the width to 0.02.
 */
import {ground} from '../language/canvas'
import {star} from '../language/marks'
import {type Key, part, type Scene} from '../language/motion'
import {bankCard} from '../language/things'
import {between, visit} from '../language/tracks'

/**
 * Swings around a resting tilt of -8, where it starts and ends, so the loop closes without a jerk
 * and the flips begin from rest.
 */
const wiggle: Key<number>[] = [
  [0, -8],
  [0.08, -8],
  [0.12, 6],
  [0.17, -16],
  [0.22, 6],
  [0.27, -14],
  [0.32, -2],
  [0.36, -8],
]
/** Two half turns: once to the other colour and once back. */
const flips: Key<[number, number]>[] = [0.5, 0.74].flatMap((time): Key<[number, number]>[] => [
  [time, [1.32, 1.32]],
  [time + 0.05, [0.02, 1.4], 'in'],
  [time + 0.11, [1.32, 1.32], 'spring'],
])
/**
 * Starts with the flips and is highest 0.05 later, when the card is edge-on.
 */
const lift: Key<number>[] = [0.5, 0.74].flatMap((time): Key<number>[] => [
  [time, 58],
  [time + 0.05, 50, 'out'],
  [time + 0.12, 58, 'in'],
])
/**
 * Place, time of appearing and size. Each star stays for 0.3, so the last is gone at 0.9.
 */
const stars: [number, number, number, number][] = [
  [17, 24, 0.52, 0.55],
  [104, 26, 0.56, 0.7],
  [100, 96, 0.6, 0.45],
]

/** A card that can hardly wait, in two colours. */
export const cardwiggle: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 106, 72)),
    part(
      [
        part(bankCard('yellow', 'pink'), {
          opacity: [
            [0, 1],
            [0.55, 0, 'jump'],
            [0.79, 1, 'jump'],
          ],
        }),
        part(bankCard('blue', 'green'), {opacity: between(0.55, 0.79)}),
      ],
      {x: 60, y: [[0, 58], ...lift], turn: wiggle, scale: [[0, [1.32, 1.32]], ...flips]},
    ),
    ...stars.map(([x, y, time, size], i) =>
      part(star(i === 1 ? 'green' : 'yellow'), {
        x,
        y,
        scale: [[0, 0], ...visit(time, time + 0.3, size)],
        turn: [
          [0, -30],
          [time, -30],
          [time + 0.3, 40, 'out'],
          [1, -30, 'jump'],
        ],
      }),
    ),
  ],
}
