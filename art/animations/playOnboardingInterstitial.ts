import {at, ground} from '../language/canvas'
import {alive} from '../language/alive'
import {questionBadge, star, tick} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {speech} from '../language/things'
import {swing, visit, within} from '../language/tracks'

/** A question, a thought, the answer. */
export const playOnboardingInterstitial: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 111, 76)),
    alive(
      {hue: 'yellow', build: 'drop', crown: 'antennae', arms: 'wave', look: [-0.5, -0.7]},
      {
        x: 60,
        y: 66,
        pivot: [0, 44],
        scale: 0.84,
        turn: [[0, 0], ...within(0.5, 0.9, swing(5, 2))],
        rightArm: [[0, 0], ...within(0.5, 0.9, swing(16, 3))],
        blinks: [0.3, 0.42],
      },
    ),
    part(speech(at(0, 0, questionBadge('blue'), {scale: 0.8})), {
      x: 27,
      y: 30,
      pivot: [16, 30],
      scale: [[0, 0], ...visit(0.06, 0.94, 0.72)],
    }),
    part(speech(tick(), hues.green.base), {
      x: 93,
      y: 30,
      pivot: [-16, 30],
      scale: [[0, 0], ...visit(0.5, 0.94, 0.72)],
    }),
    part(star(), {
      x: 60,
      y: 14,
      scale: [[0, 0], ...visit(0.6, 0.92, 0.55)],
      turn: [
        [0, 0],
        [0.6, 0],
        [0.92, 360],
      ],
    }),
  ],
}
