import {box, join, path} from '../language/canvas'
import {part, type Scene} from '../language/motion'
import {type HueName, hues} from '../language/palette'
import {clipboard, coin} from '../language/things'
import {squash, visit} from '../language/tracks'

const rows: {y: number; hue: HueName; length: number}[] = [
  {y: -10, hue: 'green', length: 17},
  {y: 6, hue: 'blue', length: 12},
  {y: 22, hue: 'pink', length: 16},
]

/** Task after task is ticked, then it pays. */
export const checklist: Scene = {
  seconds: 5,
  parts: [
    part(
      [
        part(
          clipboard(
            join(
              ...rows.map(({y, hue, length}) =>
                join(
                  box(-12, y, 11, 11, 3, {fill: hues[hue].base, width: 2.5}),
                  path(`M0 ${y}h${length}`, {width: 3}),
                ),
              ),
            ),
          ),
        ),
        ...rows.map(({y}, i) =>
          part(path(`M-16 ${y - 1}l4 4.500l8 -11`, {width: 3.5}), {
            end: [
              [0, 0],
              [0.08 + i * 0.16, 0],
              [0.15 + i * 0.16, 1],
              [1, 0, 'jump'],
            ],
            opacity: [
              [0, 0],
              [0.08 + i * 0.16, 1, 'jump'],
              [0.92, 1],
              [0.97, 0],
            ],
          }),
        ),
      ],
      {x: 55, y: 60, scale: squash([0.14, 0.3, 0.46], 0.03, 1.42), pivot: [0, 36]},
    ),
    part(coin(20), {
      x: 94,
      y: 92,
      scale: [[0, 0], ...visit(0.54, 0.95)],
      turn: [
        [0, -40],
        [0.54, -40],
        [0.64, 0, 'spring'],
        [0.72, 0],
        [0.76, 12],
        [0.8, -12],
        [0.84, 0],
        [1, -40, 'jump'],
      ],
    }),
  ],
}
