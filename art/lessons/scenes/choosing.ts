/*
 * Builds the pictures about deciding what to buy, from wants and adverts to waiting and comparing.
 */
import {at, path} from '../../language/canvas'
import {clockBadge, star} from '../../language/marks'
import {hues} from '../../language/palette'
import {gamepad, shoppingBag} from '../../language/scenery'
import {phone} from '../../language/things'
import {apple, megaphone, percent, priceTag, toque} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * The megaphone in `advert` is mirrored with `flip`, not with a negative scale. In `compare` the
 * tags and the monster share the scale 0.95, the monster by the default of `someone`. Its `look`
 * of 0.9 turns it to the tag on the right, so swap the sign if the tags trade places.
 */
export const choosing = {
  needsAndWants: scene(
    'yellow',
    on(-86, 27, toque('blue'), 0.95),
    on(-26, 35, apple(), 0.85),
    path('M16 -46V48', {width: 3, stroke: hues.yellow.shade}),
    on(66, 27, gamepad(), 1.1),
    at(66, -34, star('pink'), {scale: 0.7}),
  ),
  advert: scene(
    'pink',
    on(-50, 42, phone(at(0, -2, star(), {scale: 0.7})), 1.05),
    at(34, -4, megaphone('blue'), {flip: true, scale: 1.05}),
    at(88, 34, priceTag(percent()), {scale: 0.6, turn: -10}),
  ),
  sleepOnIt: scene(
    'purple',
    someone(-44, {hue: 'blue', build: 'loaf', crown: 'tuft', mood: 'asleep'}),
    path('M-4 -44H8L-4 -32H8M16 -58H23L16 -50H23', {width: 3.5}),
    on(48, 37, shoppingBag('yellow')),
    at(94, -22, clockBadge('green'), {scale: 0.95}),
  ),
  compare: scene(
    'green',
    on(-76, 28, at(0, 0, priceTag(path('M-8 0H8', {width: 5}), 'blue')), 0.95),
    someone(0, {hue: 'red', build: 'tall', crown: 'antennae', mood: 'confused', look: [0.9, 0]}),
    on(78, 28, priceTag(path('M-8 0H8M0 -8V8', {width: 5}), 'pink'), 0.95),
  ),
}
