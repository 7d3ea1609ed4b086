/*
 * Plays a small accident in three seconds: the scoop tips, falls and turns into a splat while the
 * monster's face changes from glad to shocked to sorry. Every part hangs on the two moments below,
 * so moving one of them shifts cone, scoop, splat, drop and faces together. At the landing the
 * scoop disappears in the same instant as the splat appears.
 */
import {circle, ground, path} from '../language/canvas'
import {type Mood, monsterParts} from '../language/monster'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {cone, scoop, splat} from '../language/props'
import {between} from '../language/tracks'

/**
 * The scoop leaves the cone at 0.9 seconds and lands at 1.38. The face follows 0.02 later, at
 * 0.32.
 */
const FALL = 0.3
const LANDED = 0.46

/**
 * Hue, build, crown and arms are fixed here, so that faces taken from different moods fit one and
 * the same body.
 */
const looks = (mood: Mood, look: [number, number]) =>
  monsterParts({hue: 'purple', build: 'loaf', crown: 'spikes', arms: 'wave', mood, look})
/**
 * Gives the body, feet, crown and arms for the whole scene, besides the first face.
 */
const glad = looks('happy', [0.7, -0.2])
/**
 * Only its face is used, from 0.32 to 0.54.
 */
const shocked = looks('surprised', [0.8, 0.2])
/**
 * Only its face is used, from 0.54 to the end.
 */
const sorry = looks('sad', [0.6, 0.9])
/**
 * Pieces are strings of drawing, so adding them puts the mouth after the eyes in a single layer.
 */
const faceOf = ({eyes, mouth}: typeof glad) => eyes + mouth

/** The ice cream falls off its cone. */
export const uhoh: Scene = {
  seconds: 3,
  parts: [
    part(ground(60, 110, 100)),
    part(
      [
        part(glad.feet + glad.crown + glad.arms.join('')),
        part(glad.body),
        part(faceOf(glad), {
          opacity: [
            [0, 1],
            [FALL + 0.02, 0, 'jump'],
          ],
        }),
        part(faceOf(shocked), {opacity: between(FALL + 0.02, LANDED + 0.08)}),
        part(faceOf(sorry), {
          opacity: [
            [0, 0],
            [LANDED + 0.08, 1, 'jump'],
          ],
        }),
      ],
      {
        x: 47,
        y: 67,
        pivot: [0, 44],
        scale: [
          [0, [0.86, 0.86]],
          [0.1, [0.88, 0.84]],
          [0.2, [0.86, 0.86]],
          [FALL + 0.02, [0.86, 0.86]],
          [FALL + 0.08, [0.82, 0.92], 'out'],
          [LANDED + 0.06, [0.82, 0.92]],
          [LANDED + 0.16, [0.89, 0.82]],
          [LANDED + 0.26, [0.86, 0.86]],
        ],
      },
    ),
    part(cone(), {
      x: 93,
      y: 54,
      turn: [
        [0, 4],
        [0.14, -6],
        [FALL, 22],
        [LANDED, 10, 'spring'],
      ],
    }),
    part(scoop(), {
      x: [
        [0, 95],
        [0.14, 93],
        [FALL, 98],
        [LANDED, 99, 'linear'],
      ],
      y: [
        [0, 46],
        [0.14, 46],
        [FALL, 48],
        [LANDED, 102, 'in'],
      ],
      turn: [
        [0, 0],
        [0.14, -8],
        [FALL, 34],
        [LANDED, 150, 'linear'],
      ],
      opacity: [
        [0, 1],
        [LANDED, 0, 'jump'],
      ],
    }),
    part(splat(), {
      x: 98,
      y: 106,
      opacity: [
        [0, 0],
        [LANDED, 1, 'jump'],
      ],
      scale: [
        [0, [0.5, 1.4]],
        [LANDED, [0.5, 1.4]],
        [LANDED + 0.1, [0.88, 0.9], 'spring'],
      ],
    }),
    part(circle(0, 0, 3.5, {fill: hues.pink.base, width: 2.5}), {
      x: [
        [0, 98],
        [LANDED, 98],
        [LANDED + 0.12, 112, 'linear'],
      ],
      y: [
        [0, 102],
        [LANDED, 102],
        [LANDED + 0.06, 86, 'out'],
        [LANDED + 0.12, 106, 'in'],
      ],
      opacity: between(LANDED, LANDED + 0.12),
    }),
    part(path('M0 -6Q5 1 5 4A5 5 0 0 1 -5 4Q-5 1 0 -6Z', {fill: hues.blue.base, width: 2.5}), {
      x: 18,
      y: [
        [0, 40],
        [0.62, 40],
        [0.9, 50],
      ],
      scale: [
        [0, 0],
        [0.62, 0],
        [0.7, 0.9, 'spring'],
      ],
    }),
  ],
}
