import {at, circle, join, path, type Piece, quiet} from '../language/canvas'
import {confetti, heart, questionBadge, star} from '../language/marks'
import {monster} from '../language/monster'
import {hues} from '../language/palette'
import {playBadge} from '../language/signs'
import {padlock} from '../language/things'
import {bookWorm} from '../language/worm'
import {emptiness, field, scene, tile} from './frame'

const question = (hue: 'blue' | 'pink' | 'yellow' = 'blue'): Piece => questionBadge(hue)
const drop = (x: number, y: number) =>
  path(`M${x} ${y}q7 9 0 13q-7 -4 0 -13Z`, {fill: hues.blue.base, width: 2.5})

/** Steps from easy to hard: so many stars. */
const stars = (count: number): Piece =>
  Array.from({length: count}, (_, i) =>
    at((i - (count - 1) / 2) * 26, -46 - (i === 1 && count === 3 ? 4 : 0), star(), {scale: 0.55}),
  ).join('')

const reading = scene(at(2, 6, bookWorm(), {scale: 1.05}))

export const monsters = {
  correctMonster1: scene(
    confetti(54),
    at(0, 4, monster({hue: 'green', build: 'drop', crown: 'horns', mood: 'delighted', arms: 'up'}), {
      scale: 1.02,
    }),
  ),
  correctMonster2: scene(
    at(-44, -40, star(), {scale: 0.55, turn: -15}),
    at(44, -40, star('pink'), {scale: 0.55, turn: 15}),
    at(
      0,
      4,
      monster({hue: 'blue', build: 'ball', crown: 'antennae', eyes: 3, mood: 'delighted', arms: 'up'}),
      {scale: 1.05},
    ),
  ),
  correctMonster3: scene(
    at(-38, -42, heart(), {scale: 0.5, turn: -15}),
    at(44, -30, heart('yellow'), {scale: 0.4, turn: 15}),
    at(0, 5, monster({hue: 'yellow', build: 'loaf', crown: 'ears', mood: 'proud', arms: 'hips'}), {
      scale: 1.08,
    }),
  ),
  incorrectMonster1: scene(
    at(0, 4, monster({hue: 'purple', build: 'ghost', crown: 'tuft', mood: 'sad', look: [0, 0.8]}), {
      scale: 1.15,
    }),
    drop(-22, 6),
  ),
  incorrectMonster2: scene(
    at(0, 5, monster({hue: 'red', build: 'loaf', crown: 'antennae', mood: 'worried', look: [-0.8, 0.3]}), {
      scale: 1.1,
    }),
    drop(38, -44),
  ),
  confusedMonster: scene(
    at(0, 8, monster({hue: 'blue', build: 'tall', crown: 'none', mood: 'confused', look: [0.8, -0.8]}), {
      scale: 1.08,
    }),
    at(40, -36, question('yellow'), {scale: 0.8}),
    at(-38, -26, question('pink'), {scale: 0.55, turn: -18}),
  ),
  matterOfFactMonster: field(
    200,
    220,
    at(
      0,
      18,
      monster({hue: 'pink', build: 'drop', crown: 'horns', mood: 'calm', arms: 'hips', look: [0, 0]}),
      {scale: 2},
    ),
    join(circle(-24, 2, 24, {width: 6}), circle(24, 2, 24, {width: 6})),
  ),
  bookWormMonster: reading,
  bookWormMonster_greyed: quiet(emptiness(at(2, 8, bookWorm(), {scale: 1.28}))),

  TOO_EASY: scene(
    at(0, 6, monster({hue: 'green', build: 'loaf', crown: 'tuft', mood: 'asleep', arms: 'down'}), {
      scale: 1.08,
    }),
    path('M26 -52H40L26 -38H40M44 -36H53L44 -27H53', {width: 4}),
  ),
  JUST_RIGHT: scene(
    stars(3),
    at(0, 14, monster({hue: 'blue', build: 'ball', crown: 'none', mood: 'delighted', arms: 'up'}), {
      scale: 1,
    }),
  ),
  TOO_HARD: scene(
    at(
      0,
      7,
      monster({hue: 'red', build: 'drop', crown: 'spikes', mood: 'worried', arms: 'up', look: [0, 0.4]}),
      {scale: 1.05},
    ),
    drop(-32, -26),
    drop(32, -34),
  ),

  playError: emptiness(
    at(0, 8, monster({hue: 'purple', build: 'loaf', crown: 'antennae', mood: 'sad', arms: 'down'}), {
      scale: 1.4,
    }),
    path('M-64 -46L-52 -36L-60 -28L-46 -18M64 -46L52 -36L60 -28L46 -18', {stroke: hues.red.base, width: 5}),
  ),
  playComingSoon: emptiness(
    at(0, 8, monster({hue: 'yellow', build: 'ball', crown: 'horns', mood: 'surprised', arms: 'up'}), {
      scale: 1.3,
    }),
    at(50, -46, playBadge(), {scale: 0.8}),
  ),
  whatIsPlay: tile(
    at(-40, -48, question('yellow'), {scale: 0.95, turn: -14}),
    at(44, -50, star('green'), {scale: 0.8, turn: 14}),
    at(0, 22, monster({hue: 'blue', build: 'ball', crown: 'antennae', eyes: 1, mood: 'happy', arms: 'up'}), {
      scale: 1.25,
    }),
  ),
  triviaLock: scene(at(0, 0, padlock(), {scale: 1.5})),
  triviaLockedModalIcon: scene(
    at(0, -6, bookWorm('green'), {scale: 0.98}),
    at(32, 28, padlock(), {scale: 0.75}),
  ),
}
