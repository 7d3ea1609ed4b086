/*
 * Ticks off three rows of a clipboard one after another in a loop of 5 seconds, then brings in a
 * coin that rocks. The empty circles are part of the clipboard's drawing, and the badges are
 * separate parts laid over them at the same places, so that each can appear at its own time.
 */
import {circle, join, path} from '../language/canvas'
import {doneBadge} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {clipboard, coin} from '../language/things'
import {squash, visit} from '../language/tracks'

/**
 * Each row's y places its circle, line and badge alike. The board gives 0.02 after each `done`, at
 * 0.1, 0.25 and 0.4, all before the coin comes at 0.5.
 */
const rows = [
  {y: -10, length: 18, done: 0.08},
  {y: 6, length: 13, done: 0.23},
  {y: 22, length: 17, done: 0.38},
]

/** Task after task is done, then it pays. */
export const checklist: Scene = {
  seconds: 5,
  parts: [
    part(
      [
        part(
          clipboard(
            join(
              ...rows.map(({y, length}) =>
                join(
                  circle(-11, y, 5, {fill: hues.grey.light, stroke: hues.grey.shade, width: 2.5}),
                  path(`M0 ${y}h${length}`, {width: 3.2}),
                ),
              ),
            ),
          ),
        ),
        ...rows.map(({y, done}) =>
          part(doneBadge(), {x: -11, y, scale: [[0, 0], ...visit(done, 0.97, 0.36, 0.05)]}),
        ),
      ],
      {
        x: 54,
        y: 75,
        pivot: [0, 36],
        scale: squash(
          rows.map(({done}) => done + 0.02),
          0.03,
          1.4,
        ),
      },
    ),
    part(coin(20), {
      x: 95,
      y: 93,
      scale: [[0, 0], ...visit(0.5, 0.95)],
      turn: [
        [0, -40],
        [0.5, -40],
        [0.6, 0, 'spring'],
        [0.7, 0],
        [0.74, 12],
        [0.79, -12],
        [0.83, 0],
        [1, -40, 'jump'],
      ],
    }),
  ],
}
