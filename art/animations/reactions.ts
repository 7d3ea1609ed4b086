import {at, box, circle, join, path} from '../language/canvas'
import {face, type Mood} from '../language/monster'
import {type Key, part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {phone} from '../language/things'

const rows: HueName[] = ['blue', 'yellow', 'green']
const screen = join(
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

const feelings: {mood: Mood; x: number; from: number}[] = [
  {mood: 'inLove', x: 84, from: 0.06},
  {mood: 'delighted', x: 98, from: 0.34},
  {mood: 'surprised', x: 80, from: 0.62},
]

/** Off it goes: sways upwards and is gone. */
const rise = (from: number): Key<number>[] => [
  [0, 92],
  [from, 92],
  [from + 0.32, 24, 'out'],
  [1, 92, 'jump'],
]
const size = (from: number): Key<number>[] => [
  [0, 0],
  [from, 0],
  [from + 0.07, 0.85, 'spring'],
  [from + 0.25, 0.85],
  [from + 0.32, 0, 'in'],
]

/** Purchases come in, faces fly out. */
export const reactions: Scene = {
  seconds: 5,
  parts: [
    part(phone(screen), {x: 42, y: 60, scale: 1.22, turn: -5}),
    ...feelings.map(({mood, x, from}) =>
      part(smiley(mood), {
        x: [
          [0, x - 10],
          [from, x - 10],
          [from + 0.11, x + 4],
          [from + 0.22, x - 5],
          [from + 0.32, x],
          [1, x - 10, 'jump'],
        ],
        y: rise(from),
        scale: size(from),
        turn: [
          [0, -14],
          [from, -14],
          [from + 0.12, 10],
          [from + 0.24, -8],
          [1, -14, 'jump'],
        ],
      }),
    ),
  ],
}
