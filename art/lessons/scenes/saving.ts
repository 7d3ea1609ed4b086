/*
 * Builds the pictures about putting money aside and letting it grow, including shares and
 * spreading coins over baskets.
 */
import {at, join} from '../../language/canvas'
import {heart, star} from '../../language/marks'
import {face} from '../../language/monster'
import {bank} from '../../language/papers'
import {coinStack, gamepad, plant} from '../../language/scenery'
import {coin, wallet} from '../../language/things'
import {basket, bike, jar, pizza} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * Keys must stay unique among the groups, because the index spreads them into one object and a
 * later group would silently replace an earlier picture of the same name. The middle jar is larger
 * at 1.2, so its middle rises to 9.6 against 17 for its neighbours. In `manyBaskets` the coins
 * repeat the x values of the baskets, so a fourth basket needs an entry in both places.
 */
export const saving = {
  jars: scene(
    'blue',
    on(-74, 37, jar(4, at(0, 0, gamepad(), {scale: 0.24}), 'pink')),
    on(0, 37, jar(6, at(0, 0, star(), {scale: 0.42}), 'yellow'), 1.2),
    on(74, 37, jar(3, at(0, 0, heart(), {scale: 0.42}), 'green')),
  ),
  emptyWallet: scene(
    'pink',
    on(-52, 28, join(wallet('blue'), at(-13, 2, face('sad'), {scale: 0.6})), 1.35),
    someone(52, {hue: 'yellow', build: 'loaf', crown: 'horns', mood: 'surprised', look: [-0.9, 0.2]}),
  ),
  goal: scene(
    'green',
    on(-86, 13, coinStack(2)),
    on(-46, 13, coinStack(4)),
    on(-6, 13, coinStack(6)),
    on(70, 31, bike(), 1.25),
    at(70, -38, star(), {scale: 0.8}),
  ),
  bank: scene(
    'yellow',
    on(-20, 32, bank('purple'), 1.45),
    on(64, 37, jar(5), 0.85),
    on(-94, 13, coinStack(4), 0.9),
  ),
  growing: scene(
    'blue',
    on(-76, 32, plant('pink'), 0.7),
    on(-14, 32, join(plant('yellow'), at(4, -30, coin(9))), 1.05),
    on(66, 32, join(plant('purple'), at(4, -32, coin(9)), at(-20, -16, coin(8)), at(23, -10, coin(8))), 1.45),
  ),
  shares: scene(
    'green',
    on(-40, 34, pizza(), 1.35),
    someone(62, {hue: 'blue', build: 'loaf', crown: 'horns', mood: 'delighted', arms: 'up'}),
  ),
  manyBaskets: scene(
    'purple',
    on(-78, 33, basket(), 0.9),
    on(0, 33, basket(), 0.9),
    on(78, 33, basket(), 0.9),
    ...[-78, 0, 78].map((x) => at(x, -34, coin(11))),
  ),
}
