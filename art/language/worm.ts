/*
 * Draws a bespectacled worm from overlapping circles and paths. Later pieces cover earlier ones,
 * so the order inside the join sets what lies in front: neck and tail first, then the head, the
 * face, the glasses and the book.
 */
import {at, circle, join, path, type Piece, shine} from './canvas'
import {face, type Mood} from './monster'
import {type HueName, hues, ink} from './palette'
import {book} from './things'

/** The one that reads everything: glasses, a long body and always a book. About 100 by 100. */
export const bookWorm = (hue: HueName = 'green', mood: Mood = 'happy'): Piece => {
  const tone = hues[hue]
  // The neck is one curve stroked twice: 19 wide, then 12 wide in the shade, which leaves a 3.5
  // rim on each side. The lenses sit at -25 and -1, 12 either side of the face at -13, so move all
  // three together.
  return join(
    path('M38 30Q52 26 46 10', {width: 19}),
    path('M38 30Q52 26 46 10', {stroke: tone.shade, width: 12}),
    circle(25, 30, 17, {fill: tone.shade}),
    circle(4, 31, 18, {fill: tone.base}),
    circle(-12, 20, 19, {fill: tone.shade}),
    path('M-24 -40Q-28 -50 -36 -50M-2 -40Q2 -50 10 -50'),
    circle(-37, -50, 4.5, {fill: hues.pink.base, width: 3}),
    circle(11, -50, 4.5, {fill: hues.pink.base, width: 3}),
    path('M-13 -44C12 -44 20 -30 20 -14C20 6 6 16 -13 16S-46 6 -46 -14C-46 -30 -38 -44 -13 -44Z', {
      fill: tone.base,
    }),
    shine('M-38 -20Q-37 -31 -28 -35'),
    at(-13, -17, face(mood, 2, [0.1, 0.5])),
    circle(-25, -17, 13, {width: 3.5, stroke: ink}),
    circle(-1, -17, 13, {width: 3.5, stroke: ink}),
    at(-10, 36, book('pink'), {scale: 0.82}),
  )
}
