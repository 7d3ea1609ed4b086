/*
 * Plays a wait and its good end in one scene of 5 seconds. Up to `TURN` the card rocks and the
 * glass passes over its upper part to the right and its lower part back to the left. After that
 * the glass shrinks away by 0.77, and the badge springs up from 0.76 and stays.
 */
import {at, box, circle, join, path} from '../language/canvas'
import {doneBadge} from '../language/marks'
import {monster} from '../language/monster'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {magnifier} from '../language/props'

/** Where the caller turns back while it waits. */
const TURN = 0.7

/**
 * Painted in this order, later pieces over earlier ones. The yellow band repeats the box's edges
 * at 56 and 37 and its corner of 9, so a new size has to be entered in both.
 */
const identityCard = join(
  box(0, 0, 112, 74, 9, {fill: hues.white.base}),
  path('M-56 -20V-28Q-56 -37 -47 -37H47Q56 -37 56 -28V-20Z', {fill: hues.yellow.base}),
  box(-30, 10, 35, 38, 5, {fill: hues.blue.light, width: 3}),
  at(-30, 13, monster({hue: 'green', build: 'ball', arms: 'none'}), {scale: 0.36}),
  path('M0 -5H42M0 8H32', {width: 4}),
  path('M0 21H38', {stroke: hues.grey.shade, width: 4}),
  circle(45, -28.5, 3.5, {fill: hues.pink.base, width: 2.5}),
)

/** A glass passes over the card, there and back; at the end the card is found good. */
export const idvLoader: Scene = {
  width: 135,
  height: 120,
  seconds: 5,
  parts: [
    part(identityCard, {
      x: 67.5,
      y: 58,
      turn: [
        [0, -2],
        [TURN / 2, 2],
        [TURN, -2],
      ],
    }),
    part(magnifier(), {
      x: [
        [0, 38],
        [0.26, 94],
        [0.44, 94],
        [TURN, 40],
      ],
      y: [
        [0, 56],
        [0.26, 50],
        [0.44, 74],
        [TURN, 80],
      ],
      turn: [
        [0, -6],
        [0.35, 8],
        [TURN, -6],
      ],
      scale: [
        [0, 1],
        [TURN, 1],
        [0.77, 0, 'in'],
      ],
    }),
    part(doneBadge(), {
      x: 110,
      y: 90,
      scale: [
        [0, 0],
        [0.76, 0],
        [0.86, 1.02, 'spring'],
      ],
    }),
  ],
}
