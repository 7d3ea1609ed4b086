/*
 * Lets two children spring out of an envelope, wave and slip back in a loop of 5 seconds. The
 * envelope is painted after them and covers the spot where they start and end, and it gives at
 * 0.06 and 0.92, around their coming and going.
 */
import {alive} from '../language/alive'
import {ground} from '../language/canvas'
import {heart} from '../language/marks'
import type {Monster} from '../language/monster'
import {type Key, part, type Part, type Scene} from '../language/motion'
import {envelope} from '../language/things'
import {squash, visit} from '../language/tracks'

const GONE = 0.95

/** Out of the envelope, a wave, and in again. */
const child = (one: Monster, x: number, from: number, blinks: number[]): Part => {
  // One timetable for place and size, so that a child grows exactly while it moves out.
  const come = (hidden: number, shown: number): Key<number>[] => [
    [0, hidden],
    [from, hidden],
    [from + 0.1, shown, 'spring'],
    [GONE - 0.09, shown],
    [GONE, hidden, 'in'],
  ]
  // The arm makes three strokes, the last ending 0.46 after `from`: at 0.64 for the second child.
  // It must end before `GONE`.
  return alive(one, {
    x: come(60, x),
    y: come(86, 40),
    scale: come(0.3, 0.6),
    blinks,
    rightArm: [0.16, 0.28, 0.4]
      .reduce<Key<number>[]>(
        (keys, after) => [...keys, [from + after, 26], [from + after + 0.06, -8]],
        [
          [0, 0],
          [from + 0.1, 0],
        ],
      )
      .concat([[GONE, 0]]),
  })
}

/** An invitation arrives, and two children with it. */
export const invitekids: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 111, 88)),
    child({hue: 'green', build: 'loaf', mood: 'delighted', arms: 'wave'}, 32, 0.1, []),
    child({hue: 'pink', build: 'ball', arms: 'wave', look: [-0.5, 0]}, 82, 0.18, [0.42, 0.7]),
    part(envelope('blue'), {x: 60, y: 84, pivot: [0, 24], scale: squash([0.06, 0.92], 0.08, 1.08)}),
    part(heart(), {
      x: 60,
      y: 82,
      scale: [[0, 0], ...visit(0.34, 0.9, 0.62)],
    }),
  ],
}
