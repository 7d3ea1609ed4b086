/*
 * Draws a looping loader of 6 seconds in which four copies of the same mark lie on top of each
 * other and only their opacity decides which hue is seen. The group carries the height and the
 * stretch, so the copies move as one while the shadow shrinks to 0.6 under them.
 */
import {ground} from '../language/canvas'
import {initial} from '../language/marks'
import {type Key, part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {between, repeat} from '../language/tracks'

const colours: HueName[] = ['yellow', 'blue', 'green', 'pink']
/** Within one leap: crouch, rise, turn edge-on at the top, come down, give. */
const TOP = 0.4
/**
 * Keys run from 0 to 1 within one leap. Their first and last values must be equal, or the mark
 * would jerk between leaps.
 */
const leaps = <Value>(keys: Key<Value>[]) => repeat(colours.length, keys)
/**
 * Scene time at which leap i is at its top: 0.1, 0.35, 0.6 and 0.85. The width is then 0.05, which
 * hides the swap of hues.
 */
const turning = (i: number) => (i + TOP) / colours.length

/** The initial leaps; at the top of every leap it shows its next colour. */
export const Zloader: Scene = {
  seconds: 6,
  parts: [
    part(ground(60, 102, 62), {
      pivot: [60, 102],
      scale: leaps([
        [0, 1],
        [0.16, 1.06],
        [TOP, 0.6, 'out'],
        [0.64, 1.06, 'in'],
        [0.8, 1],
        [1, 1],
      ]),
    }),
    part(
      colours.map((hue, i) =>
        part(initial({fill: hues[hue].base}), {
          opacity:
            i === 0
              ? [
                  [0, 1],
                  [turning(0), 0, 'jump'],
                  [turning(3), 1, 'jump'],
                ]
              : between(turning(i - 1), turning(i)),
        }),
      ),
      {
        x: 60,
        pivot: [0, 20],
        y: leaps([
          [0, 79],
          [0.16, 79],
          [TOP, 52, 'out'],
          [0.64, 79, 'in'],
          [1, 79],
        ]),
        scale: leaps([
          [0, [1.4, 1.4]],
          [0.16, [1.56, 1.2]],
          [0.24, [1.32, 1.5], 'out'],
          [TOP, [0.05, 1.45], 'in'],
          [0.56, [1.32, 1.5], 'out'],
          [0.64, [1.4, 1.4]],
          [0.71, [1.6, 1.18], 'out'],
          [0.82, [1.36, 1.44]],
          [0.9, [1.4, 1.4]],
          [1, [1.4, 1.4]],
        ]),
      },
    ),
  ],
}
