import {circle} from '../language/canvas'
import {confetti, tick} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'

/** Done, and worth a little feast. */
export const checkMark: Scene = {
  seconds: 2,
  parts: [
    part(confetti(50), {
      x: 60,
      y: 60,
      scale: [
        [0, 0.4],
        [0.22, 0.4],
        [0.55, 1, 'out'],
      ],
      opacity: [
        [0, 0],
        [0.22, 1, 'jump'],
      ],
      turn: [
        [0, -30],
        [0.22, -30],
        [0.7, 0, 'out'],
      ],
    }),
    part(circle(0, 0, 20, {fill: hues.green.base}), {
      x: 60,
      y: 60,
      scale: [
        [0, 0],
        [0.25, 1.55, 'spring'],
      ],
    }),
    part(tick(), {
      x: 60,
      y: 60,
      scale: 1.55,
      end: [
        [0, 0],
        [0.2, 0],
        [0.45, 1, 'out'],
      ],
      opacity: [
        [0, 0],
        [0.2, 1, 'jump'],
      ],
    }),
  ],
}
