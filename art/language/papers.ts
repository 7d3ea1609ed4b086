/*
 * Draws identity papers, a briefcase, a bank, a calculator, the Canadian flag and a viewfinder
 * frame, each centred on the origin. Every drawing is a stack in which later pieces cover earlier
 * ones, so the order of the arguments matters. Most take a hue for their main surface and keep
 * fixed colours for the details.
 */
import {at, box, circle, join, path, type Piece, shine} from './canvas'
import {type HueName, hues, ink, paper} from './palette'

/** Proofs of who somebody is, and the places that ask for them. */

const portrait = (hue: HueName): Piece =>
  join(
    path('M-11 13Q-11 2 0 2T11 13Z', {fill: hues[hue].base, width: 3}),
    circle(0, -6, 7.5, {fill: hues[hue].light, width: 3}),
  )

/**
 * The coloured strip repeats the card's rounded upper corners, so both must change together. The
 * portrait is pink, or yellow on a pink card, to stand out from it.
 */
export const idCard = (hue: HueName = 'blue'): Piece =>
  join(
    box(0, 0, 74, 52, 7, {fill: paper}),
    path('M-37 -12V-19Q-37 -26 -30 -26H30Q37 -26 37 -19V-12Z', {fill: hues[hue].base}),
    at(-18, 7, portrait(hue === 'pink' ? 'yellow' : 'pink')),
    path('M3 -2H27M3 7H27M3 16H17', {width: 3.5}),
  )

export const idCardBack = (hue: HueName = 'blue'): Piece =>
  join(
    box(0, 0, 74, 52, 7, {fill: paper}),
    path('M-37 -16H37V-6H-37Z', {fill: hues[hue].base}),
    path('M-26 4V17M-20 4V17M-11 4V17M-1 4V17M5 4V17M14 4V17M26 4V17', {width: 3}),
    path('M-15.500 4V17M-5.500 4V17M9.500 4V17M20 4V17', {width: 5}),
  )

export const passport = (hue: HueName = 'purple'): Piece =>
  join(
    box(0, 0, 52, 70, 7, {fill: hues[hue].base}),
    path('M-18 -31.250V31.250', {stroke: hues[hue].shade, width: 4}),
    circle(4, -8, 13, {fill: hues.yellow.base}),
    path('M-9 -8H17M4 -21Q-4 -8 4 5Q12 -8 4 -21', {width: 2.5}),
    path('M-6 18H14', {stroke: hues.yellow.base, width: 4.5}),
  )

/**
 * The flap lies over the case and the lock over the flap's lower edge, which dips to 10 in the
 * middle.
 */
export const briefcase = (hue: HueName = 'purple'): Piece =>
  join(
    path('M-12 -20V-26Q-12 -32 -6 -32H6Q12 -32 12 -26V-20', {width: 5}),
    box(0, 5, 72, 50, 8, {fill: hues[hue].base}),
    path('M-36 2Q0 18 36 2V-12Q36 -20 28 -20H-28Q-36 -20 -36 -12Z', {fill: hues[hue].light}),
    box(0, 9, 13, 12, 3, {fill: hues.yellow.base}),
    shine('M-29 -8Q-29 -13 -24 -13'),
  )

/**
 * Each pillar is a wide stroke under a narrow paper one, leaving 3.5 at either side. The base
 * comes later and covers their feet.
 */
export const bank = (hue: HueName = 'blue'): Piece =>
  join(
    path('M-22 -8V22M0 -8V22M22 -8V22', {width: 13}),
    path('M-22 -8V22M0 -8V22M22 -8V22', {stroke: paper, width: 6}),
    path('M0 -34L35 -15V-8H-35V-15Z', {fill: hues[hue].base}),
    circle(0, -18, 4.5, {fill: hues.yellow.base, width: 3}),
    box(0, 26, 70, 11, 4, {fill: hues[hue].base}),
  )

export const calculator = (hue: HueName = 'yellow'): Piece =>
  join(
    box(0, 0, 48, 66, 8, {fill: hues[hue].base}),
    box(0, -18, 32, 14, 3, {fill: hues.green.base, width: 3}),
    ...[-11, 0, 11].flatMap((x) =>
      [0, 11, 22].map((y) => box(x, y, 6, 6, 2, {fill: x === 11 ? hues.pink.base : ink, width: 0})),
    ),
  )

/**
 * The right half, from the upper tip down to the foot of the stem. The first point has to stay on
 * the axis, where both halves meet.
 */
const leafHalf = [
  [0, -27],
  [5, -17],
  [11.5, -20],
  [9, -6],
  [17, -13.5],
  [19, -8.5],
  [27, -10],
  [24.5, -2],
  [28, 1],
  [14, 11.5],
  [15.5, 16.5],
  [1.8, 14.5],
  [1.8, 27],
]

/**
 * The half is followed by itself in reverse with x negated, so the outline runs down the right
 * side and back up the left. The stem becomes 3.6 wide.
 */
const mapleLeaf = (fill: string = hues.red.shade): Piece =>
  path(
    `M${[...leafHalf, ...[...leafHalf].reverse().map(([x = 0, y = 0]) => [-x, y])].map((p) => p.join(' ')).join('L')}Z`,
    {fill, stroke: fill, width: 1.5},
  )

export const canadianFlag = (): Piece =>
  join(
    box(0, 0, 104, 64, 7, {fill: paper}),
    path('M-27 -32V32H-45Q-52 32 -52 25V-25Q-52 -32 -45 -32ZM27 -32V32H45Q52 32 52 25V-25Q52 -32 45 -32Z', {
      fill: hues.red.shade,
    }),
    at(0, 0, mapleLeaf(), {scale: 0.84}),
  )

/** Corners of a viewfinder around `w` by `h`. */
export const viewfinder = (w: number, h: number, width = 5, stroke: string = ink): Piece => {
  // Each arm is a fifth of the shorter side: 60 by 40 gives arms of 8, so the upper left corner
  // runs from (-30, -12) over (-30, -20) to (-22, -20).
  const [x, y, l] = [w / 2, h / 2, Math.min(w, h) / 5]
  return path(
    `M${-x} ${-y + l}V${-y}H${-x + l}M${x - l} ${-y}H${x}V${-y + l}M${x} ${y - l}V${y}H${x - l}M${-x + l} ${y}H${-x}V${y - l}`,
    {width, stroke},
  )
}
