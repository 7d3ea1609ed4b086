/*
 * Builds the pictures about bank cards: the card itself, its code, tapping, and losing it.
 */
import {hiddenDigits} from '../../language/treasures'
import {at, path} from '../../language/canvas'
import {doneBadge, questionBadge} from '../../language/marks'
import {cardReader, shield} from '../../language/scenery'
import {bankCard, padlock, phone} from '../../language/things'
import {on, scene, someone} from '../frame'

/**
 * Standing pieces give `on` their reach before scaling, so the reader at 1.2 has its middle at 54
 * - 37 * 1.2 = 9.6. Dots and badge go inside the reader and scale with it, while the arcs of `tap`
 * are drawn straight on the scene and do not.
 */
export const cards = {
  card: scene('blue', at(-8, 2, bankCard(), {scale: 1.6, turn: -6}), on(88, 38, shield(), 0.85)),
  pin: scene(
    'yellow',
    on(-48, 37, cardReader(hiddenDigits(4)), 1.2),
    someone(42, {
      hue: 'purple',
      build: 'ghost',
      crown: 'horns',
      mood: 'cheeky',
      arms: 'wave',
      look: [-0.9, 0],
    }),
  ),
  tap: scene(
    'green',
    on(-46, 37, cardReader(at(0, 0, doneBadge(), {scale: 0.4})), 1.2),
    path('M-2 -26Q8 -12 -2 2M10 -34Q24 -12 10 10', {width: 4.5}),
    at(70, -8, bankCard('pink', 'purple'), {scale: 1.05, turn: -12}),
  ),
  lostCard: scene(
    'pink',
    someone(-58, {hue: 'blue', crown: 'ears', mood: 'worried', look: [0.9, 0.5]}),
    on(10, 42, phone(at(0, 6, padlock(), {scale: 0.48})), 1),
    at(78, 30, bankCard(), {scale: 0.8, turn: 12}),
    at(92, -24, questionBadge('yellow'), {scale: 0.8}),
  ),
}
