import {at, box, circle, join, path, type Piece, shine} from './canvas'
import {face, type Monster, monster, type Mood} from './monster'
import {type HueName, hues, paper} from './palette'
import {book} from './things'

/** Members of the family who are always the same. */

/** Round rims for a face with two eyes, around its eyes' middle. */
const glasses = (hue: HueName): Piece =>
  join(
    path('M-24 -2L-31 -5M24 -2L31 -5', {width: 4}),
    circle(-12, 0, 12, {width: 6.5}),
    circle(12, 0, 12, {width: 6.5}),
    circle(-12, 0, 12, {width: 2.6, stroke: hues[hue].base}),
    circle(12, 0, 12, {width: 2.6, stroke: hues[hue].base}),
  )

/** A parent: horns, glasses and a bow. About 84 by 100. */
export const grownUp = (
  hue: HueName = 'purple',
  mood: Mood = 'happy',
  {arms = 'down', look}: Pick<Monster, 'arms' | 'look'> = {},
): Piece =>
  join(
    monster({hue, mood, look, arms, crown: 'horns'}),
    at(0, -8, glasses(hue === 'pink' ? 'blue' : 'pink')),
    path('M-2 27L-14 20V35ZM2 27L14 20V35Z', {fill: hues.yellow.base, width: 3}),
    box(0, 27.5, 8, 9, 3, {fill: hues.yellow.shade, width: 3}),
  )

/** The smallest one, with a dummy, a curl and a nappy. */
export const baby = (hue: HueName = 'pink'): Piece =>
  at(
    0,
    2,
    join(
      monster({hue, build: 'ball', look: [0, -0.2]}),
      path('M0 -36Q-11 -48 0 -52Q10 -52 7 -44Q3 -40 0 -44', {width: 4}),
      path('M-33.500 19Q0 33 33.500 19Q27 40 0 40T-33.500 19Z', {fill: paper}),
      circle(0, 13, 10, {fill: hues.yellow.base}),
      circle(0, 13, 4.5, {fill: paper, width: 3}),
    ),
    {scale: 0.8},
  )

/** The one that reads everything: a long body and always a book. About 108 by 112. */
export const bookWorm = (hue: HueName = 'green', mood: Mood = 'happy'): Piece => {
  const tone = hues[hue]
  return join(
    path('M36 32Q52 28 46 8', {width: 19}),
    path('M36 32Q52 28 46 8', {stroke: tone.shade, width: 12}),
    circle(26, 30, 17, {fill: tone.shade}),
    circle(6, 31, 18, {fill: tone.base}),
    circle(-12, 20, 19, {fill: tone.shade}),
    path('M-24 -40Q-27 -49 -34 -50M-2 -40Q1 -49 8 -50'),
    circle(-35, -50, 4.5, {fill: hues.pink.base, width: 3}),
    circle(9, -50, 4.5, {fill: hues.pink.base, width: 3}),
    path('M-13 -44C12 -44 20 -30 20 -14C20 6 6 16 -13 16S-46 6 -46 -14C-46 -30 -38 -44 -13 -44Z', {
      fill: tone.base,
    }),
    shine('M-38 -22Q-36 -32 -28 -36'),
    at(-13, -17, join(face(mood, 2, [0.1, 0.5]), glasses('purple'))),
    at(-10, 34, book('pink'), {scale: 0.8}),
  )
}
