/*
 * Draws a small picture for each of ten topics and derives a muted twin from it, giving twenty
 * entries in one map. The pictures are composed first, from monsters and things placed by
 * coordinates, and the finished strings are then passed through quiet. A change to a picture
 * therefore reaches its twin without further work. Callers find the twin by adding _greyed to the
 * topic's name.
 */
import {at, quiet} from '../language/canvas'
import {heart, star} from '../language/marks'
import {monster} from '../language/monster'
import {broom} from '../language/props'
import {gamepad, shield} from '../language/scenery'
import {bankCard, calendarPage, coin, flag, present} from '../language/things'
import {apple, jar, percent, priceTag, umbrella} from '../language/treasures'
import {topic} from './frame'

/**
 * The keys become the public names, so renaming one renames two entries: saving yields saving and
 * saving_greyed. A topic must not itself be called like another one's twin, since
 * Object.fromEntries keeps the last value for a repeated key. The exported map is typed by plain
 * strings, so the compiler won't notice when a caller asks for a key that has gone.
 */
const pictures = {
  earning: topic(
    at(-4, 8, monster({hue: 'green', crown: 'horns', arms: 'wave', mood: 'proud'})),
    at(45, -38, broom(), {turn: 6}),
    at(-46, -28, coin(12)),
    at(-44, 36, coin(15)),
  ),
  saving: topic(
    at(-13, 6, monster({hue: 'pink', build: 'ball', crown: 'ears', mood: 'happy', look: [0.9, 0.5]})),
    at(34, 20, jar(5), {scale: 0.82}),
    at(38, -26, coin(12)),
  ),
  choosing: topic(
    at(
      0,
      4,
      monster({
        hue: 'purple',
        build: 'tall',
        crown: 'tuft',
        mood: 'confused',
        arms: 'none',
        look: [0.9, 0.4],
      }),
    ),
    at(-37, 24, apple(), {scale: 0.68}),
    at(36, 26, gamepad('blue'), {scale: 0.62, turn: 8}),
  ),
  cards: topic(
    at(-8, 6, monster({hue: 'blue', build: 'loaf', crown: 'antennae', arms: 'wave', mood: 'cheeky'})),
    at(30, -22, bankCard(), {scale: 0.66, turn: 10}),
  ),
  prices: topic(
    at(-15, 6, monster({hue: 'yellow', crown: 'spikes', eyes: 3, look: [0.7, 0.6], mood: 'surprised'})),
    at(31, 32, priceTag(percent()), {scale: 0.74, turn: -8}),
  ),
  sharing: topic(
    at(-24, 12, monster({hue: 'red', crown: 'antennae', mood: 'delighted'}), {scale: 0.82}),
    at(28, 20, monster({hue: 'green', build: 'ball', crown: 'ears', mood: 'inLove'}), {scale: 0.68}),
    at(3, 33, present('blue', 'yellow'), {scale: 0.5}),
    at(6, -38, heart(), {scale: 0.62, turn: 8}),
  ),
  online: topic(
    at(
      -14,
      6,
      monster({hue: 'purple', build: 'ghost', crown: 'horns', eyes: 1, mood: 'happy', look: [0.5, 0]}),
    ),
    at(32, 22, shield(), {scale: 0.74}),
  ),
  borrowing: topic(
    at(-29, 12, monster({hue: 'blue', build: 'tall', crown: 'tuft', look: [1, 0.2]}), {scale: 0.78}),
    at(26, 14, monster({hue: 'yellow', build: 'loaf', crown: 'horns', look: [-1, 0.2], mood: 'happy'}), {
      scale: 0.74,
    }),
    at(-3, 32, coin(13)),
  ),
  plans: topic(
    at(24, -6, flag(), {scale: 0.96}),
    at(-14, 8, monster({hue: 'green', build: 'ball', crown: 'antennae', arms: 'up', mood: 'delighted'}), {
      scale: 0.9,
    }),
    at(34, 34, calendarPage(star(), 'blue'), {scale: 0.54}),
  ),
  insurance: topic(
    at(-16, 12, monster({hue: 'red', crown: 'tuft', look: [0.6, -0.6], mood: 'happy', arms: 'wave'}), {
      scale: 0.86,
    }),
    at(26, -4, umbrella('purple'), {scale: 0.84, turn: 6}),
  ),
}

/** Each topic's picture, and the quiet one that stands there while the topic holds nothing. */
export const topics = Object.fromEntries(
  Object.entries(pictures).flatMap(([name, svg]) => [
    [name, svg],
    [`${name}_greyed`, quiet(svg)],
  ]),
)
