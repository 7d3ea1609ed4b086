/*
 * Sends three faces up beside a phone that stands still. They share tracks of six places, with
 * shifts of 0, 2 and 4. The way back from the top at 14 to the bottom at 100 is a jump made at
 * scale 0, so nobody sees it.
 */
import {at, box, circle, join, path} from '../language/canvas'
import {face, type Mood} from '../language/monster'
import {part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {phone} from '../language/things'
import {round} from '../language/tracks'

const rows: HueName[] = ['blue', 'yellow', 'green']
/**
 * Rows lie 18 apart, at -20, -2 and 16, which leaves room for the button at 29.
 */
const purchases = join(
  ...rows.map((hue, i) =>
    join(
      circle(-10, -20 + i * 18, 4.5, {fill: hues[hue].base, width: 2}),
      path(`M-1 ${-22 + i * 18}h12M-1 ${-17 + i * 18}h7`, {width: 2.2}),
    ),
  ),
  box(0, 29, 26, 8, 4, {fill: hues.pink.base, width: 0}),
)

const smiley = (mood: Mood) =>
  join(circle(0, 0, 20, {fill: hues.yellow.base}), at(0, -4, face(mood), {scale: 0.74}))
/**
 * Three moods times a shift of 2 fill the six places evenly; a different number needs another
 * shift.
 */
const moods: Mood[] = ['inLove', 'delighted', 'surprised']

/** Faces rise from the purchases without end, a third of the way apart. */
export const reactions: Scene = {
  seconds: 5,
  parts: [
    part(phone(purchases), {x: 40, y: 60, scale: 1.22, turn: -5}),
    ...moods.map((mood, i) =>
      part(smiley(mood), {
        x: round([[74, 'jump'], [84], [98], [86], [98], [92]], i * 2),
        y: round(
          [
            [100, 'jump'],
            [92, 'out'],
            [72, 'linear'],
            [50, 'linear'],
            [29, 'linear'],
            [14, 'linear'],
          ],
          i * 2,
        ),
        turn: round([[-20, 'jump'], [-12], [10], [-10], [10], [0]], i * 2),
        scale: round([[0, 'jump'], [0.8, 'spring'], [0.8], [0.8], [0.8], [0, 'in']], i * 2),
      }),
    ),
  ],
}
