/*
 * Builds the pictures about being online: bait, passwords, strangers and shops inside games.
 */
import {at} from '../../language/canvas'
import {star} from '../../language/marks'
import {face} from '../../language/monster'
import {hues} from '../../language/palette'
import {arrow, gamepad, key} from '../../language/scenery'
import {coin, envelope, padlock, phone, speech, wallet} from '../../language/things'
import {fishHook, hiddenDigits} from '../../language/treasures'
import {on, scene, someone} from '../frame'

/**
 * In `password` the five dots are centred on the bubble by `hiddenDigits`, so another count needs
 * no new position. The bubble in `stranger` gets a light yellow as its second argument. Coins in
 * `gameShop` float through `at`, while the gamepad and the wallet stand, with middles at 14.85 and
 * 30.2.
 */
export const online = {
  phishing: scene(
    'blue',
    at(-38, 12, fishHook(at(0, 0, envelope('pink'), {scale: 0.72}))),
    someone(50, {hue: 'yellow', build: 'ball', crown: 'tuft', mood: 'confused', look: [-0.9, -0.3]}),
  ),
  password: scene(
    'green',
    on(-56, 33, padlock(), 1.25),
    at(24, 18, key('pink'), {scale: 1.05, turn: -14}),
    at(72, -26, speech(hiddenDigits(5)), {scale: 0.85}),
  ),
  stranger: scene(
    'purple',
    on(-56, 42, phone(at(0, -4, face('cheeky'), {scale: 0.6}), 'pink'), 1.05),
    at(2, -28, speech(at(0, 0, star(), {scale: 0.5}), hues.yellow.light), {scale: 0.85}),
    someone(70, {hue: 'green', crown: 'ears', mood: 'worried', look: [-0.9, -0.2]}),
  ),
  gameShop: scene(
    'yellow',
    on(-44, 27, gamepad('blue'), 1.45),
    at(36, -22, coin(15, 'pink')),
    at(62, -2, coin(12, 'green')),
    on(90, 28, wallet('purple'), 0.85),
    at(38, 22, arrow(), {scale: 0.6}),
  ),
}
