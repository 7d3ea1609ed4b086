/*
 * Builds the pictures about ways to earn money, with a local drawing of a glass for the lemonade
 * stall.
 */
import {at, join, path, type Piece} from '../../language/canvas'
import {dog, snowShovel} from '../../language/chores'
import {monster} from '../../language/monster'
import {hues} from '../../language/palette'
import {calculator} from '../../language/papers'
import {bulb, coinStack, stall} from '../../language/scenery'
import {book, coin, document} from '../../language/things'
import {on, scene, someone} from '../frame'

/**
 * The straw starts at -12, just inside the rim at -13, and is painted after the glass so that it
 * stays visible.
 */
const glass = (): Piece =>
  join(
    path('M-9 -13H9L6 13H-6Z', {fill: hues.yellow.base, width: 3}),
    path('M2 -12L8 -24', {width: 3, stroke: hues.pink.base}),
  )

/**
 * The glasses stand at -50, -30 and 50 in the stall's own measure, which leaves the middle free
 * for the monster at 0. The stall is placed with `at`, so no floor shadow is added, and its 0.7
 * also applies to the line widths of what it holds.
 */
export const earning = {
  helping: scene(
    'green',
    someone(-66, {hue: 'pink', crown: 'tuft', mood: 'delighted', arms: 'up'}),
    on(10, 33, snowShovel(), 1.2),
    on(82, 32, dog(), 0.95),
  ),
  lemonade: scene(
    'blue',
    at(
      0,
      11,
      stall(
        at(0, -10, monster({hue: 'green', crown: 'antennae', mood: 'delighted'}), {scale: 0.9}),
        join(...[-50, -30, 50].map((x) => at(x, 4, glass()))),
      ),
      {scale: 0.7},
    ),
    at(-92, 38, coin(12)),
    at(88, 32, coin(12)),
    at(104, 42, coin(9)),
  ),
  payslip: scene(
    'yellow',
    on(-66, 36, document('pink', 5), 1.25),
    on(10, 33, calculator('blue'), 1.2),
    on(78, 13, coinStack(5), 1.1),
  ),
  skills: scene(
    'purple',
    someone(-52, {hue: 'yellow', build: 'ball', crown: 'antennae', mood: 'proud', look: [0.8, -0.7]}),
    at(24, -14, bulb('green')),
    on(82, 25, book('pink'), 0.95),
  ),
}
