/*
 * Composes the pictures in which a monster or another character shows a result, a mood or a locked
 * or missing feature. Most figures go through `standing`, which gives them one position and scale,
 * and are then set in a wrapper from `./frame` with props around them. Props listed before the
 * figure lie behind it, those after it in front. The clipboard comes from `./tasks`, so a change
 * there shows here too.
 */
import {at, circle, path, quiet} from '../language/canvas'
import {bookWorm, grownUp} from '../language/characters'
import {heart, questionBadge, star} from '../language/marks'
import {type Monster, monster} from '../language/monster'
import {hues} from '../language/palette'
import {party, playBadge} from '../language/signs'
import {padlock} from '../language/things'
import {emptiness, field, portrait, scene, tile} from './frame'
import {taskList} from './tasks'

/**
 * The given point is the pointed top. Everything after it is relative: two mirrored curves run to
 * a point 13 units lower and back, so `drop(-22, 10)` reaches from y 10 down to 23.
 */
const drop = (x: number, y: number) =>
  path(`M${x} ${y}q7 9 0 13q-7 -4 0 -13Z`, {fill: hues.blue.light, width: 2.5})

/** Fits a scene whatever it wears on its head. */
const standing = (look: Monster) => at(0, 8, monster(look), {scale: 1.02})

/**
 * Zero is falsy, so the middle star gets y -45 and the outer two -40, which makes a shallow arch.
 * Half of x is also the turn: -14, 0 and 14 degrees, leaning outwards. The pieces are strings and
 * are simply concatenated.
 */
const threeStars = [-28, 0, 28].map((x) => at(x, x ? -40 : -45, star(), {scale: 0.55, turn: x / 2})).join('')

/**
 * `JUST_RIGHT` doesn't use `standing`: its monster is smaller (0.9 instead of 1.02) and lower (15
 * instead of 8) to make room for the arch of stars. The greyed book worm isn't derived from the
 * plain one but composed again in another wrapper at 1.22, so a new position for one has to be
 * carried over by hand.
 */
export const monsters = {
  correctMonster1: portrait(party(), standing({hue: 'green', crown: 'horns', mood: 'delighted', arms: 'up'})),
  correctMonster2: portrait(
    at(-46, -36, star(), {scale: 0.5, turn: -15}),
    at(46, -36, star('pink'), {scale: 0.5, turn: 15}),
    standing({hue: 'blue', build: 'ball', crown: 'antennae', mood: 'delighted', arms: 'up'}),
  ),
  correctMonster3: portrait(
    at(-44, -42, heart('yellow'), {scale: 0.5, turn: -15}),
    at(45, -34, heart('blue'), {scale: 0.42, turn: 15}),
    standing({hue: 'pink', crown: 'ears', mood: 'proud', arms: 'hips'}),
  ),
  incorrectMonster1: portrait(
    standing({hue: 'purple', build: 'ghost', crown: 'tuft', mood: 'sad', look: [0, 0.8]}),
    drop(-22, 10),
  ),
  incorrectMonster2: portrait(
    standing({hue: 'red', build: 'loaf', crown: 'antennae', mood: 'worried', look: [-0.8, 0.3]}),
    drop(42, -40),
  ),
  confusedMonster: scene(
    standing({hue: 'blue', build: 'tall', mood: 'confused', look: [0.8, -0.8]}),
    at(40, -38, questionBadge('yellow'), {scale: 0.8}),
    at(-41, -26, questionBadge('pink'), {scale: 0.55, turn: -18}),
  ),
  matterOfFactMonster: field(
    200,
    220,
    at(-6, 12, grownUp('pink', 'calm', {arms: 'hips', look: [0.1, 0]}), {scale: 1.76}),
    at(64, 58, taskList, {scale: 1.05, turn: 8}),
  ),
  bookWormMonster: scene(at(-2, 2, bookWorm())),
  bookWormMonster_greyed: quiet(emptiness(at(-3, 2, bookWorm(), {scale: 1.22}))),

  TOO_EASY: portrait(
    standing({hue: 'green', build: 'loaf', crown: 'tuft', mood: 'asleep'}),
    path('M28 -53H41L28 -40H41M46 -38H54L46 -30H54', {width: 4}),
  ),
  JUST_RIGHT: portrait(
    threeStars,
    at(0, 15, monster({hue: 'blue', build: 'ball', mood: 'delighted', arms: 'up'}), {scale: 0.9}),
  ),
  TOO_HARD: portrait(
    standing({hue: 'red', crown: 'spikes', mood: 'worried', arms: 'up', look: [0, 0.4]}),
    drop(-34, -28),
    drop(34, -36),
  ),

  playError: emptiness(
    at(0, 10, monster({hue: 'purple', build: 'loaf', crown: 'antennae', mood: 'sad'}), {scale: 1.22}),
    path('M-60 -56L-48 -47L-56 -39L-44 -30M60 -56L48 -47L56 -39L44 -30', {stroke: hues.red.base, width: 5}),
  ),
  playComingSoon: emptiness(
    at(0, 9, monster({hue: 'yellow', build: 'ball', crown: 'horns', mood: 'surprised', arms: 'up'}), {
      scale: 1.25,
    }),
    at(50, -48, playBadge(), {scale: 0.8}),
  ),
  whatIsPlay: tile(
    at(-50, -52, questionBadge('yellow'), {scale: 0.9, turn: -14}),
    at(51, -52, star('green'), {scale: 0.8, turn: 14}),
    at(0, 20, monster({hue: 'blue', build: 'ball', crown: 'antennae', eyes: 1, arms: 'up'}), {scale: 1.15}),
  ),
  triviaLock: scene(
    circle(0, 0, 56, {fill: hues.yellow.base}),
    at(0, -1, padlock(false, 'pink'), {scale: 1.1}),
  ),
  triviaLockedModalIcon: scene(at(-2, 2, bookWorm()), at(-12, 36, padlock(), {scale: 0.6})),
}
