/*
 * Runs a loop of 5 seconds in which three coins appear above a wallet, fall in and make it give,
 * before a plus badge confirms the deposit. Coins are painted between the wallet's back and front,
 * so that the front covers them as they sink.
 */
import {ground} from '../language/canvas'
import {plusBadge} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {coin, walletBack, walletFront} from '../language/things'
import {squash, visit} from '../language/tracks'

/**
 * When each coin starts to grow. It lets go 0.06 later and lands at 0.22, 0.41 and 0.6, just as
 * the next one appears or shortly before the badge does at 0.62. The list of x places needs one
 * entry for each time.
 */
const falls = [0.03, 0.22, 0.41]
const FALL = 0.13

/** Coins drop into the wallet one by one. */
export const addfunds: Scene = {
  seconds: 5,
  parts: [
    part(ground(60, 110, 84)),
    part(
      [
        part(walletBack()),
        ...falls.map((time, i) =>
          part(coin(12, i === 1 ? 'green' : 'yellow'), {
            x: [-12, 12, -2][i],
            y: [
              [0, -46],
              [time + 0.06, -46],
              [time + 0.06 + FALL, 4, 'in'],
              [1, -46, 'jump'],
            ],
            scale: [
              [0, 0],
              [time, 0],
              [time + 0.05, 1, 'spring'],
              [1, 0, 'jump'],
            ],
            turn: [
              [0, -30],
              [time + 0.06, -30],
              [time + 0.06 + FALL, 20, 'linear'],
              [1, -30, 'jump'],
            ],
          }),
        ),
        part(walletFront()),
      ],
      {
        x: 60,
        y: 78,
        pivot: [0, 28],
        scale: squash(
          falls.map((time) => time + FALL + 0.04),
          0.09,
          1.2,
        ),
      },
    ),
    part(plusBadge('green'), {x: 99, y: 46, scale: [[0, 0], ...visit(0.62, 0.95, 0.85)]}),
  ],
}
