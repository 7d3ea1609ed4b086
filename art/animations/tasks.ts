/*
 * Lets a monster sweep, with dust at the broom's foot, and then brings up a coin. Broom, body and
 * arm use one swing of different sizes, so they move together. The coin starts at 0.64, just after
 * the sweeping ends at 0.62.
 */
import {alive} from '../language/alive'
import {circle, ground} from '../language/canvas'
import {part, type Scene} from '../language/motion'
import {broom} from '../language/props'
import {coin} from '../language/things'
import {swing, visit, within} from '../language/tracks'

const SWEEPS = 4
/**
 * Four sweeps share 0.6 of the scene, 0.15 each. Dust therefore starts at 0.125, 0.275, 0.425 and
 * 0.575, and each puff has shrunk away 0.12 later.
 */
const [START, END] = [0.02, 0.62]
/**
 * Only the size differs between callers; span and count stay common, or the arm would lose the
 * broom.
 */
const sweeping = (size: number) => within(START, END, swing(size, SWEEPS))
/** Dust flies when the broom swings out. */
const puffs = Array.from({length: SWEEPS}, (_, i) => START + ((END - START) / SWEEPS) * (i + 0.7))

/** Sweeping, sweeping, paid. */
export const tasks: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 110, 100)),
    ...puffs.map((time, i) =>
      part(circle(0, 0, 6, {fill: '#ffffff', width: 2.5}), {
        x: [
          [0, 98],
          [time, 98],
          [time + 0.12, 110, 'out'],
          [1, 98, 'jump'],
        ],
        y: [
          [0, 103],
          [time, 103],
          [time + 0.12, 84 + (i % 2) * 8, 'out'],
          [1, 103, 'jump'],
        ],
        scale: [
          [0, 0],
          [time, 0],
          [time + 0.05, 1, 'out'],
          [time + 0.12, 0, 'in'],
        ],
      }),
    ),
    part(broom(), {x: 88, y: 34, pivot: [0, 26], turn: sweeping(14)}),
    alive(
      {hue: 'green', build: 'loaf', crown: 'horns', arms: 'wave', look: [0.7, 0.5]},
      {
        x: 46,
        y: 66,
        pivot: [0, 44],
        scale: 0.84,
        turn: sweeping(3),
        rightArm: sweeping(5),
        blinks: [0.3, 0.74],
      },
    ),
    part(coin(14), {
      x: 46,
      y: [
        [0, 30],
        [0.64, 30],
        [0.72, 20, 'out'],
        [0.8, 21],
        [1, 30, 'jump'],
      ],
      scale: [[0, 0], ...visit(0.64, 0.96)],
    }),
  ],
}
