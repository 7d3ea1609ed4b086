/*
 * Builds the pictures of family life, with a table that is put together once for the dinner.
 */
import {at, box, join, oval, path} from '../../language/canvas'
import {baby, grownUp} from '../../language/characters'
import {heart, question, star} from '../../language/marks'
import {monster} from '../../language/monster'
import {hues, paper} from '../../language/palette'
import {die} from '../../language/props'
import {phone, speech} from '../../language/things'
import {apple} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * The plates at -46 and 46 match the x of the two diners in `dinner`, where the table is placed at
 * x 0 and full size. The order matters: the cloth first, its folds over it, then the table top,
 * the plates and the apple.
 */
const table = join(
  path('M-74 18H74L80 46H-80Z', {fill: hues.blue.light}),
  path('M-40 20L-43 45M0 20V45M40 20L43 45', {stroke: hues.blue.base, width: 4}),
  box(0, 16, 166, 13, 6, {fill: hues.yellow.base}),
  ...[-46, 46].map((x) => oval(x, 8, 17, 4, {fill: paper, width: 3})),
  at(0, -5, apple(), {scale: 0.42}),
)

/** Families that talk, call and play. */
export const home = {
  talk: scene(
    'pink',
    on(-48, 50, grownUp('purple', 'happy', {look: [0.9, 0.3]}), 0.95),
    someone(52, {hue: 'blue', build: 'ball', crown: 'tuft', look: [-0.9, -0.4]}, 0.78),
    at(8, -36, speech(at(0, 0, heart(), {scale: 0.5})), {scale: 0.66}),
  ),
  dinner: scene(
    'green',
    at(-46, -16, grownUp('pink', 'happy', {look: [0.8, 0.2]}), {scale: 0.9}),
    at(46, -15, monster({hue: 'yellow', build: 'ball', crown: 'antennae', mood: 'delighted'}), {scale: 0.8}),
    at(0, 8, table),
  ),
  call: scene(
    'blue',
    on(-48, 42, phone(at(0, -2, grownUp('purple'), {scale: 0.4})), 1.08),
    someone(54, {hue: 'green', crown: 'ears', mood: 'proud', arms: 'wave', look: [-0.9, -0.1]}),
    at(4, -40, speech(at(0, 0, question(), {scale: 0.7})), {scale: 0.62}),
  ),
  game: scene(
    'yellow',
    someone(-72, {hue: 'blue', build: 'loaf', crown: 'horns', mood: 'cheeky', look: [0.9, 0.5]}, 0.9),
    on(-8, 15, die(), 1.1, -8),
    on(30, 15, die('pink'), 1.1, 10),
    at(10, -26, star(), {scale: 0.8}),
    on(84, 42, baby('red'), 1),
  ),
}
