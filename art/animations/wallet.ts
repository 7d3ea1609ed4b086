/*
 * Throws three coins from a calendar into a wallet. The coins are listed between the wallet's back
 * and front, so they drop in behind the front. They belong to the wallet's group and are placed
 * from its origin: -40, -38 there is 34, 45 in the scene, on the calendar.
 */
import {ground} from '../language/canvas'
import {star} from '../language/marks'
import {part, type Scene} from '../language/motion'
import {calendarPage, coin, walletBack, walletFront} from '../language/things'
import {squash} from '../language/tracks'

/**
 * The calendar squashes 0.03 before each of these, the wallet 0.01 before each landing.
 */
const leaps = [0.16, 0.34, 0.52]
/**
 * Equal to the distance between the leaps, so one coin lands as the next departs: 0.16 + 0.18 =
 * 0.34. The last lands at 0.7, when the star begins to turn.
 */
const LEAP = 0.18

/** Payday: money leaps out of the calendar into the wallet. */
export const wallet: Scene = {
  seconds: 5,
  parts: [
    part(ground(74, 112, 76)),
    part(calendarPage(), {
      x: 36,
      y: 40,
      pivot: [0, 30],
      scale: squash(
        leaps.map((time) => time - 0.03),
        0.07,
        0.92,
      ),
    }),
    part(star('yellow'), {
      x: 36,
      y: 50,
      scale: squash(
        leaps.map((time) => time - 0.03),
        -0.2,
        0.72,
      ),
      turn: [
        [0, 0],
        [0.7, 0],
        [0.9, 360],
      ],
    }),
    part(
      [
        part(walletBack('blue')),
        ...leaps.map((time, i) =>
          part(coin(13, i === 1 ? 'green' : 'yellow'), {
            x: [
              [0, -40],
              [time, -40],
              [time + LEAP, -4 + i * 4, 'linear'],
              [1, -40, 'jump'],
            ],
            y: [
              [0, -38],
              [time, -38],
              [time + LEAP * 0.4, -64, 'out'],
              [time + LEAP, 4, 'in'],
              [1, -38, 'jump'],
            ],
            scale: [
              [0, 0],
              [time, 0],
              [time + 0.05, 1, 'out'],
              [1, 0, 'jump'],
            ],
            turn: [
              [0, -60],
              [time, -60],
              [time + LEAP, 60, 'linear'],
              [1, -60, 'jump'],
            ],
          }),
        ),
        part(walletFront('blue')),
      ],
      {
        x: 74,
        y: 83,
        pivot: [0, 28],
        scale: squash(
          leaps.map((time) => time + LEAP - 0.01),
          0.09,
        ),
      },
    ),
  ],
}
