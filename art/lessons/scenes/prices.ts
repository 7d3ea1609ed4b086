/*
 * Builds the pictures about prices and money in daily life, from receipts to a town.
 */
import {at, path} from '../../language/canvas'
import {hues} from '../../language/palette'
import {bank, canadianFlag} from '../../language/papers'
import {magnifier} from '../../language/props'
import {house, tree} from '../../language/scenery'
import {banknote, coin} from '../../language/things'
import {basket, percent, priceTag, receipt} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * The pole in `town` runs from -16 to 54 at x 96, the same x as the flag, and takes no shadow. In
 * `magnifier` the onlooker passes 0.75 as its scale, which puts its middle at 54 - 46 * 0.75 =
 * 19.5 with the feet still on the floor.
 */
export const prices = {
  receipt: scene(
    'green',
    on(-56, 34, receipt(), 1.3),
    on(20, 33, basket(), 1.05),
    at(92, -20, percent(hues.pink.base, 7), {scale: 1.5}),
  ),
  groceries: scene(
    'yellow',
    on(-72, 33, basket(), 1.1),
    someone(8, {hue: 'pink', build: 'ball', crown: 'tuft', mood: 'happy', look: [0.9, 0.4]}),
    on(84, 28, priceTag(coin(10), 'blue'), 0.85),
  ),
  town: scene(
    'blue',
    on(-84, 40, tree(), 0.9),
    on(-32, 38, house()),
    on(40, 32, bank('green'), 1.1),
    at(96, -30, canadianFlag(), {scale: 0.42}),
    path('M96 -16V54', {width: 4}),
  ),
  coins: scene(
    'pink',
    on(-80, 16, coin(16, 'grey'), 1.2),
    on(-34, 20, coin(20, 'grey'), 1.2),
    on(20, 20, coin(20, 'yellow'), 1.4),
    on(84, 19, banknote('purple'), 1.05),
  ),
  magnifier: scene(
    'green',
    at(-36, 2, banknote('blue'), {scale: 1.7, turn: -4}),
    at(0, -2, magnifier(0.35), {scale: 1.6}),
    someone(88, {hue: 'pink', build: 'ball', crown: 'antennae', eyes: 1, look: [-0.9, 0]}, 0.75),
  ),
}
