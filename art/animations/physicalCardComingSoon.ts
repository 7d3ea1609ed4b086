/*
 * Prints a card in a loop of 4 seconds. The card is painted before the printer, so it is hidden at
 * first and comes out in three pushes, to 56, 69 and 86. The printer trembles just as long, from
 * 0.08 to 0.48, in eight beats of 0.2 seconds. Its light turns from pink to green once the card is
 * out, and back when the card has returned at 0.96.
 */
import {circle, ground} from '../language/canvas'
import {star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {printer} from '../language/props'
import {bankCard} from '../language/things'
import {repeat, visit, within} from '../language/tracks'

/**
 * Place, time of appearing and size. The stars come one by one after the card is out at 0.48 and
 * leave from 0.86 on, when it starts to go back.
 */
const stars: [number, number, number, number][] = [
  [18, 82, 0.54, 0.6],
  [103, 78, 0.6, 0.5],
  [96, 104, 0.66, 0.36],
]

/** The printer hums, and out comes a card. */
export const physicalCardComingSoon: Scene = {
  seconds: 4,
  parts: [
    part(ground(60, 114, 70)),
    part(bankCard('yellow', 'pink'), {
      x: 60,
      y: [
        [0, 44],
        [0.08, 44],
        [0.18, 56],
        [0.22, 56],
        [0.32, 69],
        [0.36, 69],
        [0.48, 86, 'out'],
        [0.86, 86],
        [0.96, 44, 'in'],
      ],
      scale: [
        [0, 0.92],
        [0.46, 0.92],
        [0.54, 1.02, 'spring'],
        [0.84, 1.02],
        [0.88, 0.92],
      ],
      turn: [
        [0, 0],
        [0.5, 0],
        [0.56, -4],
        [0.62, 4],
        [0.68, 0],
      ],
    }),
    part(
      [
        part(printer('blue')),
        part(circle(36, -8, 4, {fill: hues.pink.base, width: 2.5}), {
          opacity: [
            [0, 1],
            [0.5, 1],
            [0.52, 0],
            [0.94, 0],
            [0.96, 1],
          ],
        }),
        part(circle(36, -8, 4, {fill: hues.green.base, width: 2.5}), {
          opacity: [
            [0, 0],
            [0.5, 0],
            [0.52, 1],
            [0.94, 1],
            [0.96, 0],
          ],
        }),
      ],
      {
        x: 60,
        y: [
          [0, 44],
          ...within(
            0.08,
            0.48,
            repeat(8, [
              [0, 44],
              [0.5, 43],
              [1, 44],
            ]),
          ),
        ],
        scale: 1.04,
      },
    ),
    ...stars.map(([x, y, time, size], i) =>
      part(star(i === 1 ? 'green' : 'yellow'), {
        x,
        y,
        scale: [[0, 0], ...visit(time, 0.86 + i * 0.02, size)],
      }),
    ),
  ],
}
