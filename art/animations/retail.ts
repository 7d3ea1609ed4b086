/*
 * Moves a card to a till, shows waves while it is held there, then a badge as it leaves. Waves and
 * badge share the spot 40, 44, so the waves end at 0.42, before the badge begins at 0.44.
 */
import {path} from '../language/canvas'
import {doneBadge} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {hues} from '../language/palette'
import {terminal} from '../language/props'
import {bankCard} from '../language/things'
import {squash, visit} from '../language/tracks'

/**
 * Card, till and waves all take their moment from here: 0.24 of 4 seconds is 0.96 seconds.
 */
const TOUCH = 0.24

/** The card comes close to the till, and it is paid. */
export const retail: Scene = {
  seconds: 4,
  parts: [
    part(terminal(), {x: 40, y: 66, pivot: [0, 34], scale: squash([TOUCH], 0.05, 1.36)}),
    part(path('M-5 -7Q0 0 -5 7M3 -11Q10 0 3 11', {stroke: hues.pink.base, width: 4.5}), {
      x: 40,
      y: 44,
      scale: [[0, 0], ...visit(TOUCH, 0.42, 0.95, 0.06)],
    }),
    part(doneBadge(), {x: 40, y: 44, scale: [[0, 0], ...visit(0.44, 0.9, 0.72)]}),
    part(bankCard('yellow', 'blue'), {
      x: [
        [0, 80],
        [0.08, 80],
        [TOUCH, 76],
        [0.44, 76],
        [0.6, 80],
      ],
      y: [
        [0, 80],
        [0.08, 80],
        [TOUCH, 66],
        [0.44, 66],
        [0.6, 80],
      ],
      turn: [
        [0, 12],
        [0.08, 12],
        [TOUCH, -16],
        [0.44, -16],
        [0.6, 12],
      ],
      scale: 0.78,
    }),
  ],
}
