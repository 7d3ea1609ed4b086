/*
 * Composes four pictures about giving as soon as the module loads. Each goes through scene, which
 * takes a background colour and then the figures and things with their coordinates, and is kept
 * under its key.
 */
import {at} from '../../language/canvas'
import {grownUp} from '../../language/characters'
import {dog} from '../../language/chores'
import {clockBadge, heart} from '../../language/marks'
import {checklist, tree} from '../../language/scenery'
import {clipboard, present} from '../../language/things'
import {basket} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * The sign of the first look value has to follow the layout. In gift the figure at -66 looks 0.9
 * towards the one at 72, while in checkFirst the figure at 14 looks -0.8 back to the clipboard at
 * -66.
 */
export const sharing = {
  gift: scene(
    'pink',
    someone(-66, {
      hue: 'green',
      build: 'ball',
      crown: 'antennae',
      mood: 'happy',
      arms: 'wave',
      look: [0.9, 0.2],
    }),
    on(4, 34, present('blue', 'yellow')),
    someone(72, {hue: 'yellow', crown: 'ears', mood: 'inLove'}),
    at(4, -38, heart(), {scale: 0.7}),
  ),
  foodBank: scene(
    'green',
    someone(-62, {hue: 'blue', build: 'tall', crown: 'tuft', mood: 'happy', look: [0.9, 0.4]}),
    on(12, 33, basket(), 1.2),
    someone(82, {hue: 'pink', crown: 'horns', mood: 'delighted'}, 0.85),
    at(12, -42, heart('red'), {scale: 0.6}),
  ),
  time: scene(
    'yellow',
    on(-60, 50, grownUp('purple', 'happy', {look: [0.8, 0.2]}), 0.9),
    on(8, 32, dog(), 0.95),
    on(66, 40, tree(), 0.95),
    at(12, -34, clockBadge(), {scale: 0.85}),
  ),
  checkFirst: scene(
    'blue',
    on(-66, 37, clipboard(checklist(3, 2), 'pink'), 1.15),
    someone(14, {hue: 'green', build: 'loaf', crown: 'antennae', eyes: 1, mood: 'calm', look: [-0.8, 0]}),
    at(86, 0, heart(), {scale: 1.1}),
  ),
}
