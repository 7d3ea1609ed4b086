import {ground} from '../language/canvas'
import {alive} from '../language/alive'
import {heart} from '../language/marks'
import {type Key, part, type Scene} from '../language/motion'
import {envelope} from '../language/things'
import {squash, visit} from '../language/tracks'

const rise = (from: number): Key<number>[] => [
  [0, 84],
  [from, 84],
  [from + 0.1, 46, 'spring'],
  [0.86, 46],
  [0.94, 84, 'in'],
]
const grow = (from: number): Key<number>[] => [
  [0, 0.5],
  [from, 0.5],
  [from + 0.1, 0.72],
  [0.86, 0.72],
  [0.94, 0.5],
]
const wave: Key<number>[] = [
  [0, 0],
  [0.34, 0],
  [0.4, 28],
  [0.46, -8],
  [0.52, 28],
  [0.58, -8],
  [0.64, 0],
]

/** An invitation arrives, and two children with it. */
export const invitekids: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 111, 88)),
    alive(
      {hue: 'green', build: 'loaf', mood: 'delighted', arms: 'wave'},
      {x: 35, y: rise(0.14), scale: grow(0.14), rightArm: wave},
    ),
    alive(
      {hue: 'pink', build: 'ball', arms: 'wave', look: [-0.6, 0]},
      {x: 85, y: rise(0.2), scale: grow(0.2), rightArm: wave, blinks: [0.4, 0.7]},
    ),
    part(envelope('blue'), {x: 60, y: 80, pivot: [0, 24], scale: squash([0.08, 0.88], 0.08, 1.25)}),
    part(heart(), {
      x: 60,
      y: [
        [0, 80],
        [0.34, 80],
        [0.44, 77, 'out'],
        [1, 80, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.34, 0.84, 0.62)],
    }),
  ],
}
