/*
 * Juggles three things over a monster in a loop of four seconds. The things share one track of
 * three places, right, top and left, and each enters it shifted by its index, so they stay spread
 * out. The monster's arms, body and face run on the same count of rounds, which keeps the hands in
 * time with what they throw.
 */
import {ground} from '../language/canvas'
import {alive} from '../language/alive'
import {questionBadge, star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {die} from '../language/props'
import {repeat, round, swing} from '../language/tracks'

/**
 * Shared by things, arms, face and body: 3 rounds in 4 seconds make about 1.33 seconds each, and
 * the body squeezes 3 × 3 = 9 times.
 */
const ROUNDS = 3
/**
 * The index is also the shift on the track, so three things fill its three places.
 */
const thrown = [questionBadge('blue'), star('yellow'), die()]

/** A monster keeps the coming game in the air. */
export const playComingSoon: Scene = {
  width: 160,
  height: 140,
  seconds: 4,
  parts: [
    part(ground(80, 131, 90)),
    ...thrown.map((thing, i) =>
      part(thing, {
        x: round(
          [
            [128, 'linear'],
            [80, 'linear'],
            [32, 'linear'],
          ],
          i,
          ROUNDS,
        ),
        y: round([[62], [20, 'out'], [62, 'in']], i, ROUNDS),
        turn: [
          [0, 0],
          [1, i === 1 ? 360 : 720, 'linear'],
        ],
        scale: 0.82,
      }),
    ),
    alive(
      {hue: 'pink', build: 'loaf', crown: 'horns', mood: 'delighted', arms: 'up', look: [0, -0.8]},
      {
        x: 80,
        y: 88,
        pivot: [0, 44],
        scale: repeat(ROUNDS * 3, [
          [0, [0.94, 0.94]],
          [0.4, [0.97, 0.9]],
          [1, [0.94, 0.94]],
        ]),
        leftArm: repeat(ROUNDS, swing(10)),
        rightArm: repeat(ROUNDS, swing(-10)),
        faceX: repeat(1, swing(2, ROUNDS)),
      },
    ),
  ],
}
