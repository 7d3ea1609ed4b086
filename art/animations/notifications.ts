/*
 * Rings a bell twice in 5 seconds, with sound lines beside it and a badge that counts one. The
 * bell hangs from a pivot at its top, so it swings and doesn't spin.
 */
import {circle, path} from '../language/canvas'
import {type Key, part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {bell} from '../language/things'
import {visit} from '../language/tracks'

/** A stroke of the bell that dies away. */
const ring = (from: number): Key<number>[] => [
  [from, 0],
  [from + 0.04, 18, 'out'],
  [from + 0.1, -16],
  [from + 0.16, 12],
  [from + 0.22, -8],
  [from + 0.27, 4],
  [from + 0.31, 0],
]
/**
 * Each burst starts 0.02 after its stroke of the bell and has faded 0.24 later, at 0.34 and 0.8.
 */
const waves: Key<number>[] = [0.1, 0.56].flatMap((from): Key<number>[] => [
  [from, 0],
  [from + 0.04, 1],
  [from + 0.16, 1],
  [from + 0.24, 0],
])
/**
 * The lines spread as they fade. The jump back to 0.85 falls where their opacity is 0, so nobody
 * sees it.
 */
const spread: Key<number>[] = [0.1, 0.56].flatMap((from): Key<number>[] => [
  [from, 0.85, 'jump'],
  [from + 0.24, 1.08, 'out'],
])

/** The bell rings, and something new is there. */
export const notifications: Scene = {
  seconds: 5,
  parts: [
    part(path('M-40 -18Q-48 -4 -42 10M40 -18Q48 -4 42 10', {width: 4.5}), {
      x: 60,
      y: 62,
      opacity: [[0, 0], ...waves],
      scale: [[0, 0.85], ...spread, [1, 0.85, 'jump']],
    }),
    part(bell(), {x: 60, y: 62, pivot: [0, -31], scale: 1.28, turn: [[0, 0], ...ring(0.08), ...ring(0.54)]}),
    part(
      circle(0, 0, 12, {fill: hues.pink.base}) +
        path('M-2.500 -3L1 -5.500V5.500', {stroke: '#ffffff', width: 3.5}),
      {
        x: 86,
        y: 36,
        scale: [[0, 0], ...visit(0.2, 0.95)],
      },
    ),
  ],
}
