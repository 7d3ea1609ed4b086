import {ground, path} from '../language/canvas'
import {alive} from '../language/alive'
import {questionBadge, star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {paper} from '../language/palette'
import {bulb} from '../language/props'
import {book} from '../language/things'
import {bob, visit} from '../language/tracks'

/** Reads, wonders, turns the page, has it. */
export const whatIsPlayMonster: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 112, 84)),
    alive(
      {hue: 'green', build: 'tall', crown: 'antennae', look: [0, 0.9]},
      {
        x: 60,
        y: 54,
        scale: 0.8,
        faceX: [
          [0, -3],
          [0.16, 3],
          [0.2, -3],
          [0.36, 3],
          [0.46, 0],
          [0.56, -3],
          [0.72, 3],
          [0.76, -3],
          [0.94, 3],
          [1, -3],
        ],
        faceY: [
          [0, 0],
          [0.4, 0],
          [0.47, -5],
          [0.52, -5],
          [0.57, 0],
        ],
        blinks: [0.18, 0.74],
      },
    ),
    part(
      [
        part(book('pink')),
        part(path('M0 -16Q14 -24 30 -20V15Q14 12 0 20Z', {fill: paper, width: 2.5}), {
          scale: [
            [0, [1, 1]],
            [0.46, [1, 1]],
            [0.52, [0.03, 1.12], 'in'],
            [0.58, [-1, 1], 'out'],
            [0.6, [1, 1], 'jump'],
          ],
          opacity: [
            [0, 0],
            [0.46, 1, 'jump'],
            [0.585, 0, 'jump'],
          ],
        }),
      ],
      {
        x: 60,
        y: [
          [0, 88],
          ...bob(2, 2)
            .slice(1)
            .map(([time, y]): [number, number] => [time, 88 + y]),
        ],
        scale: 0.95,
      },
    ),
    part(questionBadge('blue'), {
      x: 22,
      y: [
        [0, 44],
        [0.1, 44],
        [0.4, 34],
        [1, 44, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.1, 0.44, 0.72)],
    }),
    part(bulb(), {
      x: 98,
      y: [
        [0, 40],
        [0.52, 40],
        [0.92, 30],
        [1, 40, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.52, 0.94, 1.05)],
    }),
    part(star('yellow'), {
      x: 24,
      y: 36,
      turn: [
        [0, -20],
        [0.6, -20],
        [0.9, 30],
        [1, -20, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.62, 0.92, 0.6)],
    }),
  ],
}
