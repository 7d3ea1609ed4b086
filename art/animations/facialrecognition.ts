import {path} from '../language/canvas'
import {alive} from '../language/alive'
import {part, type Scene} from '../language/motion'
import {hues, ink} from '../language/palette'
import {viewfinder} from '../language/papers'

/** A face is found in the frame and read. */
export const facialrecognition: Scene = {
  seconds: 2.5,
  parts: [
    alive(
      {hue: 'blue', build: 'loaf', crown: 'antennae', arms: 'none'},
      {
        x: [
          [0, 54],
          [0.14, 66],
          [0.26, 60],
        ],
        y: 64,
        scale: 0.84,
        turn: [
          [0, -6],
          [0.14, 6],
          [0.26, 0],
        ],
        blinks: [0.3, 0.82],
        blink: 0.08,
      },
    ),
    part(viewfinder(96, 96, 6.5), {
      x: 60,
      y: 60,
      scale: [
        [0, 1.08],
        [0.2, 1.08],
        [0.32, 1, 'spring'],
        [0.8, 1],
        [0.86, 1.06],
        [0.96, 1, 'spring'],
      ],
    }),
    part(path('M-42 0H42', {stroke: ink, width: 9}) + path('M-42 0H42', {stroke: hues.pink.base, width: 4}), {
      x: 60,
      y: [
        [0, 22],
        [0.4, 22],
        [0.58, 98],
        [0.78, 22],
      ],
      opacity: [
        [0, 0],
        [0.38, 0],
        [0.41, 1],
        [0.76, 1],
        [0.79, 0],
      ],
    }),
  ],
}
