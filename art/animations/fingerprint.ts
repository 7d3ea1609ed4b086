import {circle, path} from '../language/canvas'
import {part, type Scene} from '../language/motion'
import {hues, ink} from '../language/palette'

/** The ridges, from the middle outwards. */
const ridges = [
  'M0 2V14Q0 22 -4 28',
  'M-8 20Q-7 14 -7 8V2A7 7 0 0 1 7 2V14Q7 24 3 32',
  'M-16 24Q-14 16 -14 8V2A14 14 0 0 1 14 2V12Q14 24 11 31',
  'M-22 16Q-21 12 -21 8V2A21 21 0 0 1 21 2V10Q21 20 19 26',
  'M-28 8V2A28 28 0 0 1 28 2V12',
]

/** A fingerprint is drawn, then read. */
export const fingerprint: Scene = {
  seconds: 2.5,
  parts: [
    part(circle(0, 0, 50, {fill: hues.yellow.base}), {
      x: 60,
      y: 60,
      scale: [
        [0, 0.9],
        [0.12, 1, 'spring'],
        [0.74, 1],
        [0.8, 1.04],
        [0.9, 1, 'spring'],
      ],
    }),
    ...ridges.map((d, i) =>
      part(path(d, {stroke: ink, width: 5}), {
        x: 60,
        y: 56,
        scale: 1.12,
        opacity: [
          [0, 0],
          [0.06 + i * 0.06, 1, 'jump'],
        ],
        end: [
          [0, 0],
          [0.06 + i * 0.06, 0],
          [0.28 + i * 0.06, 1],
        ],
      }),
    ),
    part(path('M-40 0H40', {stroke: ink, width: 9}) + path('M-40 0H40', {stroke: hues.pink.base, width: 4}), {
      x: 60,
      y: [
        [0, 26],
        [0.54, 26],
        [0.66, 96],
        [0.78, 26],
      ],
      opacity: [
        [0, 0],
        [0.52, 0],
        [0.55, 1],
        [0.77, 1],
        [0.8, 0],
      ],
    }),
  ],
}
