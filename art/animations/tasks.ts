import {circle, ground, join} from '../language/canvas'
import {alive} from '../language/alive'
import {type Key, part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {broom} from '../language/props'
import {coin} from '../language/things'
import {swing, visit, within} from '../language/tracks'

const sweeps = within(0.02, 0.62, swing(13, 4))
const crumbs: [number, HueName][] = [
  [66, 'pink'],
  [76, 'blue'],
  [84, 'purple'],
]
const swept = (x: number, i: number): Key<number>[] => {
  const from = 0.05 + i * 0.15
  return [
    [0, x],
    [from, x],
    [from + 0.1, 114, 'out'],
    [1, x, 'jump'],
  ]
}

/** Sweeping, sweeping, paid. */
export const tasks: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 110, 104)),
    alive(
      {hue: 'green', build: 'loaf', crown: 'horns', look: [0.7, 0.5]},
      {
        x: 42,
        y: 68,
        scale: 0.94,
        turn: within(0.02, 0.62, swing(3, 4)),
        pivot: [0, 44],
        blinks: [0.3, 0.74],
        leftArm: sweeps,
      },
    ),
    ...crumbs.map(([x, hue], i) =>
      part(join(circle(0, 0, 3.5, {fill: hues[hue].base, width: 2})), {
        x: swept(x, 2 - i),
        y: 106,
        scale: [
          [0, 0],
          [0.01, 0],
          [0.05 + (2 - i) * 0.15, 1],
          [0.13 + (2 - i) * 0.15, 1],
          [0.16 + (2 - i) * 0.15, 0],
        ],
      }),
    ),
    part(broom(), {x: 84, y: 32, turn: sweeps}),
    part(coin(15), {
      x: 98,
      y: [
        [0, 30],
        [0.64, 30],
        [0.72, 22, 'out'],
        [0.8, 26],
        [1, 30, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.64, 0.95)],
    }),
  ],
}
