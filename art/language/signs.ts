/*
 * Draws small symbols, some bare and some on a round badge, as strings of markup. Signs with a
 * direction are drawn once pointing up and then turned by a wrapping group, while disc lays any
 * signs it is given over a coloured circle. Larger signs such as the gear and the pin stand alone.
 * The stroke defaults to the ink colour, and can be changed where a sign takes one.
 */
import {box, circle, join, LINE, path, type Piece} from './canvas'
import {type HueName, hues, ink, paper} from './palette'

/** Signs on buttons and badges, each around its middle. */

export type Way = 'up' | 'right' | 'down' | 'left'
/**
 * Degrees clockwise, since y grows downwards: a turn of 90 carries an arrow's tip from (0, -11) to
 * (11, 0).
 */
const turns: Record<Way, number> = {up: 0, right: 90, down: 180, left: 270}
const turned = (way: Way, piece: Piece): Piece => `<g transform="rotate(${turns[way]})">${piece}</g>`

export const chevron = (way: Way, width = 4, stroke: string = ink): Piece =>
  turned(way, path('M-10 5L0 -5L10 5', {width, stroke}))

export const arrow = (way: Way, width = 6, stroke: string = ink): Piece =>
  turned(way, path('M0 11V-10M-8.500 -2.500L0 -11L8.500 -2.500', {width, stroke}))

/**
 * The signs are neither moved nor scaled, so they have to fit a circle of radius 20 around the
 * origin.
 */
const disc = (hue: HueName, ...signs: Piece[]): Piece =>
  join(circle(0, 0, 20, {fill: hues[hue].base}), ...signs)

export const arrowBadge = (way: Way, hue: HueName = 'green'): Piece => disc(hue, arrow(way))

/** Once more, and again. */
export const againBadge = (hue: HueName = 'blue'): Piece =>
  disc(
    hue,
    path('M9.400 3.400A10 10 0 1 1 3.400 -9.400', {width: 4.5}),
    path('M12 -6L1.500 -3.500L5.500 -15Z', {fill: ink, width: 1.5}),
  )

export const playBadge = (hue: HueName = 'pink'): Piece =>
  disc(hue, path('M-5 -9L10 0L-5 9Z', {fill: paper, stroke: paper, width: 3}))

/** Bits of paper in the corners of a scene, clear of what stands in its middle. Six leave the lower right free. */
export const party = (count = 8): Piece => {
  // The order counts, because party takes bits from the front. A count above eight still gives
  // these eight.
  const bits: [number, number, HueName][] = [
    [-52, -34, 'yellow'],
    [-38, -51, 'pink'],
    [52, -36, 'blue'],
    [37, -52, 'purple'],
    [-55, 24, 'blue'],
    [-44, 52, 'purple'],
    [46, 50, 'yellow'],
    [56, 32, 'pink'],
  ]
  // Every third bit is a disc and the rest are slips, turned by 20, 73, 179 degrees and so on. The
  // translation stands before the rotation so that a slip turns about its own middle.
  return join(
    ...bits
      .slice(0, count)
      .map(([x, y, hue], i) =>
        i % 3 === 2
          ? circle(x, y, 3.6, {fill: hues[hue].base, width: 0})
          : `<rect x="-5" y="-2.500" width="10" height="5" rx="2" fill="${hues[hue].base}" transform="translate(${x} ${y}) rotate(${i * 53 + 20})"/>`,
      ),
  )
}

/** The letter i, for what is worth knowing. */
export const infoMark = (stroke: string = ink, width = 4): Piece =>
  join(path('M0 -1V8', {stroke, width}), circle(0, -8, width * 0.62, {fill: stroke, width: 0}))

export const infoBadge = (hue: HueName = 'blue'): Piece => disc(hue, infoMark(ink, 6))

export const gear = (hue: HueName = 'yellow'): Piece => {
  const teeth = 8
  // One piece of path text per tooth, without a leading command; the M and the L's between teeth
  // are added when they are joined.
  const points = Array.from({length: teeth}, (_, i) => {
    const place = (radius: number, shift: number) => {
      // The shift is a part of the distance between teeth, here 45 degrees, so 0.27 is about 12
      // degrees.
      const angle = ((i + shift) / teeth) * Math.PI * 2
      return `${(Math.cos(angle) * radius).toFixed(1)} ${(Math.sin(angle) * radius).toFixed(1)}`
    }
    // Up from radius 24 to 33, across the narrower tip and down again. The L that joins two teeth
    // draws the straight gap between them.
    return `${place(24, -0.27)}L${place(33, -0.17)}L${place(33, 0.17)}L${place(24, 0.27)}`
  })
  return join(
    path(`M${points.join('L')}Z`, {fill: hues[hue].base, width: LINE * 1.2}),
    circle(0, 0, 10.5, {fill: paper, width: LINE * 1.2}),
  )
}

export const house = (hue: HueName = 'yellow'): Piece =>
  join(
    path('M-24 -4V24Q-24 30 -18 30H18Q24 30 24 24V-4L0 -26Z', {fill: hues[hue].base, width: 6}),
    path('M-32 2L0 -28L32 2', {width: 6}),
    path('M-7 30V12H7V30', {fill: paper, width: 6}),
  )

/**
 * The tip is at (0, 34), not at the origin, so a pin that marks a spot must be moved up by 34
 * times its scale.
 */
export const pin = (hue: HueName = 'pink'): Piece =>
  join(
    path('M0 34Q-25 8 -25 -9A25 25 0 0 1 25 -9Q25 8 0 34Z', {fill: hues[hue].base, width: 5}),
    circle(0, -9, 9, {fill: paper, width: 5}),
  )

/**
 * The hump on top is painted first, so the body hides its open lower edge.
 */
export const camera = (hue: HueName = 'white'): Piece =>
  join(
    path('M-12 -18L-8 -25H8L12 -18', {fill: hues[hue].base, width: 5}),
    box(0, 2, 62, 42, 9, {fill: hues[hue].base, width: 5}),
    circle(0, 3, 11.5, {fill: hues.blue.base, width: 5}),
  )

export const twoSheets = (hue: HueName = 'yellow'): Piece =>
  join(
    box(8, -8, 38, 46, 7, {fill: paper}),
    box(-8, 8, 38, 46, 7, {fill: hues[hue].base}),
    path('M-18 2H2M-18 13H-6', {width: 4}),
  )

/**
 * Three facets share the nose at (33, -28); the later two are painted over parts of the first to
 * give the folds.
 */
export const paperPlane = (hue: HueName = 'blue'): Piece =>
  join(
    path('M-33 -2L33 -28L14 29L-4 10Z', {fill: hues[hue].base}),
    path('M-4 10L33 -28L-9 28Z', {fill: hues[hue].shade}),
    path('M-33 -2L33 -28L-4 10Z', {fill: hues[hue].light}),
  )
