/*
 * Moves four entries up a vertical line in an endless round. All of them follow the same track,
 * each starting one place further on, and another track of the same timing shrinks them to nothing
 * at both ends.
 */
import {at, box, circle, join, path, type Piece} from '../language/canvas'
import {star} from '../language/marks'
import {type Key, part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {cone, scoop} from '../language/props'
import {coin, present} from '../language/things'

const treat = join(at(0, 2, cone()), at(0, -5, scoop()))
const entries: {hue: HueName; sign: Piece; size: number; length: number}[] = [
  {hue: 'pink', sign: treat, size: 0.62, length: 24},
  {hue: 'yellow', sign: coin(), size: 0.56, length: 32},
  {hue: 'blue', sign: present(), size: 0.36, length: 20},
  {hue: 'green', sign: star(), size: 0.6, length: 28},
]

/**
 * The second line is 0.6 of the first, rounded: a length of 24 gives 14.
 */
const entry = ({hue, sign, size, length}: (typeof entries)[number]) =>
  join(
    circle(-36, 0, 7, {fill: hues[hue].base}),
    box(13, 0, 76, 30, 8, {fill: '#ffffff'}),
    at(-9, 0, sign, {scale: size}),
    path(`M8 -5h${length}`, {width: 3.5}),
    path(`M8 5h${Math.round(length * 0.6)}`, {stroke: hues.grey.shade, width: 3.5}),
  )

/** From below through three places and out at the top: one step a quarter, with a rest after each. */
const heights = [128, 98, 60, 22, -8]
/**
 * Needs five values, and a `first` from 0 to 3. With heights and first = 2 an entry goes from 60
 * to 22, then to -8, jumps to 128, rises to 98 and ends at 60, where it began. The jump falls
 * where the scale is 0.
 */
const way = <Value>(values: Value[], first: number): Key<Value>[] => {
  const keys: Key<Value>[] = []
  for (let step = 0; step < 4; step++) {
    const slot = (first + step) % 4
    // Holds until 0.06, moves until 0.2 and rests until the quarter is over.
    keys.push(
      [step / 4, values[slot]!, 'jump'],
      [step / 4 + 0.06, values[slot]!],
      [step / 4 + 0.2, values[slot + 1]!],
    )
  }
  return [...keys, [1, values[first]!, 'jump']]
}

/** What was spent, one thing after the other. */
export const timeline: Scene = {
  seconds: 5,
  parts: [
    part(path('M24 8V112', {width: 4})),
    ...entries.map((one, i) =>
      part(entry(one), {
        x: 60,
        y: way(heights, i).map(([time, y, ease]) => [time, Math.min(110, Math.max(10, y)), ease]),
        scale: way([0, 1, 1, 1, 0], i),
      }),
    ),
  ],
}
