/*
 * Tells a purchase in 5 seconds: the pointer moves to the button and presses, a card hops up, and
 * a badge marks the payment. The button is a part of its own above the laptop's drawing, because
 * it alone gives under the click. Its place of 17, 3 in the enlarged group comes to about 79, 59
 * on the scene, beside the pointer's goal of 82, 60.
 */
import {at, box, join, path} from '../language/canvas'
import {doneBadge} from '../language/marks'
import {monster} from '../language/monster'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {laptop, pointer} from '../language/props'
import {bankCard} from '../language/things'
import {squash, visit} from '../language/tracks'

/**
 * The pointer arrives 0.02 earlier and is released 0.05 later, at 0.35. The card's start at 0.38
 * and the badge's at 0.54 are fixed and don't follow a change here.
 */
const CLICK = 0.3

/** A toy on a screen, one click, the card pays. */
export const onlineShopping: Scene = {
  seconds: 5,
  parts: [
    part(
      [
        part(
          laptop(
            join(
              at(-17, -7, monster({hue: 'green', build: 'ball', crown: 'ears', arms: 'up'}), {scale: 0.4}),
              path('M6 -20H26', {width: 3}),
              path('M6 -12H19', {stroke: hues.grey.shade, width: 3}),
            ),
          ),
        ),
        part(box(0, 0, 24, 12, 6, {fill: hues.pink.base, width: 3}), {
          x: 17,
          y: 3,
          scale: squash([CLICK], 0.18),
        }),
      ],
      {x: 60, y: 56, scale: 1.14},
    ),
    part(pointer(), {
      x: [
        [0, 100],
        [0.1, 100],
        [CLICK - 0.02, 82],
        [0.5, 82],
        [0.62, 100],
      ],
      y: [
        [0, 72],
        [0.1, 72],
        [CLICK - 0.02, 60],
        [0.5, 60],
        [0.62, 72],
      ],
      scale: [
        [0, 1],
        [CLICK - 0.02, 1],
        [CLICK + 0.01, 0.8],
        [CLICK + 0.05, 1],
      ],
    }),
    part(bankCard(), {
      x: 34,
      y: [
        [0, 98],
        [0.38, 98],
        [0.44, 88, 'spring'],
        [0.52, 94, 'in'],
        [0.62, 98],
      ],
      turn: [
        [0, -9],
        [0.38, -9],
        [0.44, 3],
        [0.54, -9],
      ],
      scale: 0.74,
    }),
    part(doneBadge(), {x: 61, y: 44, scale: [[0, 0], ...visit(0.54, 0.92, 0.95)]}),
  ],
}
