/*
 * Draws houses, plants, shop fittings and small objects as strings of markup, joined from
 * outlines, boxes and circles. The parts are listed from back to front, so moving an argument of
 * join changes what covers what. Colours are looked up by hue name in the palette, where a hue's
 * base, light and shade keep the parts of one thing matched. Some functions take a piece from the
 * caller and lay it on or between their own parts. Nothing is kept from one call to the next.
 */
import {at, box, circle, join, oval, path, type Piece, shine} from './canvas'
import {tick} from './marks'
import {type HueName, hues, ink, paper} from './palette'

/** Home, street and shop: what the monsters live among. Each around its middle and about 70 across. */

export const house = (wall: HueName = 'yellow', roof: HueName = 'pink'): Piece =>
  join(
    path('M16 -38H27V-14H16Z', {fill: hues[wall].shade}),
    box(0, 14, 62, 48, 3, {fill: hues[wall].base}),
    path('M-41 -5L-5 -38Q0 -42 5 -38L41 -5Q44 0 38 0H-38Q-44 0 -41 -5Z', {fill: hues[roof].base}),
    path('M-22 38V18Q-22 10 -13 10T-4 18V38Z', {fill: hues[roof].light}),
    box(15, 18, 18, 16, 2, {fill: hues.blue.light}),
    path('M15 10V26M6 18H24', {width: 2.5}),
    circle(-9, 26, 2, {fill: ink, width: 0}),
    shine('M-22 -12L-8 -25'),
  )

/**
 * The crown is painted after the trunk and reaches down to y 16, past the trunk's top at 10, so no
 * gap shows between them.
 */
export const tree = (hue: HueName = 'green'): Piece =>
  join(
    path('M-5 10H5V40H-5Z', {fill: hues.yellow.shade}),
    path('M0 -40C16 -40 22 -28 19 -20C30 -14 28 14 4 16H-4C-28 14 -30 -14 -19 -20C-22 -28 -16 -40 0 -40Z', {
      fill: hues[hue].base,
    }),
    shine('M-15 -12Q-13 -26 -5 -31'),
  )

/**
 * The three leaves are one path that keeps coming back to (0, 12). The pot is painted later and
 * starts at y 10, which hides the point where they meet.
 */
export const plant = (pot: HueName = 'pink'): Piece =>
  join(
    path('M0 12Q-2 -10 -22 -16Q-26 4 0 12Q-6 -16 4 -32Q18 -16 0 12Q4 -6 24 -10Q24 8 0 12Z', {
      fill: hues.green.base,
    }),
    path('M-15 10H15L11 32H-11Z', {fill: hues[pot].base}),
  )

/**
 * The rays run from 32 to 26 away from the middle, well clear of the disc's radius of 17. The
 * diagonal ones use 22.5 and 18.5, about 0.707 of those two distances.
 */
export const sun = (): Piece =>
  join(
    path(
      'M0 -32V-26M0 32V26M-32 0H-26M32 0H26M-22.500 -22.500L-18.500 -18.500M22.500 22.500L18.500 18.500M22.500 -22.500L18.500 -18.500M-22.500 22.500L-18.500 18.500',
    ),
    circle(0, 0, 17, {fill: hues.yellow.base}),
    shine('M-10 -3Q-9 -9 -3 -11', 3),
  )

/**
 * The handle ends at y -14, a little below the bag's upper edge at -18, and is painted first so
 * that the bag covers its ends. The mark lands below the two eyelets.
 */
export const shoppingBag = (hue: HueName = 'pink', mark: Piece = ''): Piece =>
  join(
    path('M-13 -14V-22Q-13 -35 0 -35T13 -22V-14'),
    path('M-27 -18H27L32 30Q33 37 26 37H-26Q-33 37 -32 30Z', {fill: hues[hue].base}),
    circle(-13, -9, 2.5, {fill: ink, width: 0}),
    circle(13, -9, 2.5, {fill: ink, width: 0}),
    at(0, 13, mark),
    shine('M-21 -8L-23 12'),
  )

export const gamepad = (hue: HueName = 'purple'): Piece =>
  join(
    path(
      'M-20 -20H20Q34 -20 37 -4L40 14Q42 27 31 27Q25 27 20 20L15 13H-15L-20 20Q-25 27 -31 27Q-42 27 -40 14L-37 -4Q-34 -20 -20 -20Z',
      {fill: hues[hue].base},
    ),
    path('M-19 -10V4M-26 -3H-12', {width: 5}),
    circle(14, 1, 4, {fill: hues.yellow.base, width: 3}),
    circle(24, -7, 4, {fill: hues.green.base, width: 3}),
    shine('M-30 -6Q-28 -13 -22 -14'),
  )

/**
 * The glass closes at y 24, where the socket's box begins; move one and the other has to follow.
 * The props have a smaller bulb of the same name that takes no hue.
 */
export const bulb = (hue: HueName = 'yellow'): Piece =>
  join(
    box(0, 30, 20, 12, 4, {fill: hues.grey.base}),
    path('M-11 24Q-11 15 -18 9A25 25 0 1 1 18 9Q11 15 11 24Z', {fill: hues[hue].base}),
    path('M-5 23V8L-9 1M5 23V8L9 1', {width: 3}),
    shine('M-17 -9Q-16 -21 -6 -25'),
  )

/**
 * A fan of five strokes over the upper half of a circle around the origin. They start at radius r
 * and are long units in length; since y grows downwards, the negative angles point up.
 */
export const rays = (r: number, long = 9): Piece =>
  path(
    [-150, -120, -90, -60, -30]
      .map((degrees) => {
        // The direction as a vector of length 1, so that r and r + long times it lie on one line
        // through the origin.
        const [x, y] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)]
        // With r 40 and long 9, the angle -90 gives M0.0 -40.0L0.0 -49.0.
        return `M${(x * r).toFixed(1)} ${(y * r).toFixed(1)}L${(x * (r + long)).toFixed(1)} ${(y * (r + long)).toFixed(1)}`
      })
      .join(''),
    {width: 4},
  )

/**
 * The hole is a disc in the paper colour, so what lies behind the key does not show through it.
 * The shaft begins under the ring, which is painted over its end.
 */
export const key = (hue: HueName = 'yellow'): Piece =>
  join(
    path('M-2 -5H36V13H27V5H20V13H11V5H-2Z', {fill: hues[hue].base}),
    circle(-17, 0, 18, {fill: hues[hue].base}),
    circle(-20, 0, 6, {fill: paper}),
    shine('M-28 -5Q-26 -11 -20 -12', 3),
  )

/**
 * The content goes on last and is not moved, so it has to be drawn around the origin and small
 * enough for the shield.
 */
export const shield = (content: Piece = tick(), hue: HueName = 'blue'): Piece =>
  join(
    path('M0 -38Q14 -28 32 -28Q35 20 0 38Q-35 20 -32 -28Q-14 -28 0 -38Z', {fill: hues[hue].base}),
    shine('M-24 -18Q-24 -4 -19 6'),
    content,
  )

/**
 * Two opposite quarters of the ring are coloured over a full paper disc. The inner circle comes
 * afterwards to draw the ring's inner edge, and is filled, not open.
 */
export const lifebuoy = (): Piece =>
  join(
    circle(0, 0, 35, {fill: paper}),
    path('M-35 0A35 35 0 0 1 0 -35V-15A15 15 0 0 0 -15 0ZM35 0A35 35 0 0 1 0 35V15A15 15 0 0 0 15 0Z', {
      fill: hues.pink.base,
      width: 3,
    }),
    circle(0, 0, 15, {fill: paper}),
    shine('M-25 -8Q-22 -20 -12 -24'),
  )

/** A thick arrow to the right. */
export const arrow = (hue: HueName = 'green'): Piece =>
  path('M-22 -7H2V-18L24 0L2 18V7H-22Z', {fill: hues[hue].base})

/**
 * The leaf hangs on the frame's left side at x -30. Its free edge reaches y 42, below the frame's
 * foot at 38, which makes the door seem to swing towards the viewer.
 */
export const door = (hue: HueName = 'blue'): Piece =>
  join(
    path('M-30 38V-32Q-30 -38 -24 -38H14Q20 -38 20 -32V38Z', {fill: paper}),
    path('M-30 -36L2 -26Q6 -25 6 -20V42L-30 36Z', {fill: hues[hue].base}),
    circle(-2, 8, 3, {fill: ink, width: 0}),
    shine('M-22 -24L-12 -21'),
  )

/** A shop's card reader. */
export const cardReader = (screen: Piece = ''): Piece =>
  join(
    box(0, 0, 48, 74, 9, {fill: hues.night.light}),
    box(0, -18, 34, 22, 3, {fill: hues.green.light, width: 3}),
    at(0, -18, screen),
    ...[-10, 0, 10].flatMap((x) =>
      [4, 14, 24].map((y) =>
        box(x, y, 6, 5, 1.5, {fill: y === 24 && x === 10 ? hues.green.base : paper, width: 0}),
      ),
    ),
  )

/**
 * The handle is stroked twice, 9 wide and then 3 wide in blue, which leaves a rim of 3 on both
 * sides. Unlike the broom among the props, its origin is not at the handle's end.
 */
export const broom = (hue: HueName = 'yellow'): Piece =>
  join(
    path('M0 -52V10', {width: 9}),
    path('M0 -52V10', {stroke: hues.blue.base, width: 3}),
    path('M-10 8H10L19 40H-19Z', {fill: hues[hue].base}),
    path('M-6 22L-8 38M6 22L8 38', {width: 2.5}),
  )

/**
 * The bars stand on a common ground line at y 15: a height of 20 puts the box's middle at 5, so it
 * spans -5 to 15.
 */
export const bars = (...heights: number[]): Piece => {
  // The colours go round, so a sixth bar is blue again.
  const names: HueName[] = ['blue', 'yellow', 'pink', 'green', 'purple']
  // The middle of the first bar, with 14 from one bar to the next. Three bars stand at -14, 0 and
  // 14.
  const left = (-(heights.length - 1) * 14) / 2
  return join(
    ...heights.map((height, i) =>
      box(left + i * 14, 15 - height / 2, 9, height, 2, {
        fill: hues[names[i % names.length] as HueName].base,
        width: 2.5,
      }),
    ),
  )
}

/** Notes under a band. */
export const cashBundle = (): Piece =>
  join(
    ...[12, 4, -4].map((y) =>
      path(`M-40 ${y}L4 ${y - 16}L42 ${y}L-2 ${y + 18}Z`, {fill: y === -4 ? hues.green.base : paper}),
    ),
    path('M-13 -13.500L25 4.500V22L15 26.500V8L-23 -10Z', {fill: hues.yellow.base, width: 3}),
  )

/**
 * The first coin lies lowest and later ones are painted over it, 8 higher: three coins have their
 * tops at 0, -8 and -16. The stack grows upwards from the origin, so its middle moves with the
 * count.
 */
export const coinStack = (count: number, hue: HueName = 'yellow'): Piece =>
  join(
    ...Array.from({length: count}, (_, i) =>
      join(
        path(`M-18 ${-i * 8}V${-i * 8 + 7}Q-18 ${-i * 8 + 13} 0 ${-i * 8 + 13}T18 ${-i * 8 + 7}V${-i * 8}Z`, {
          fill: hues[hue].shade,
          width: 3,
        }),
        oval(0, -i * 8, 18, 6.5, {fill: hues[hue].base, width: 3}),
      ),
    ),
  )

/**
 * Places of the dots from the die's middle. A new count needs an entry here as well as in the type
 * of die's parameter; without the entry the lookup gives undefined and die throws.
 */
const pips: Record<number, [number, number][]> = {
  2: [
    [-9, -9],
    [9, 9],
  ],
  5: [
    [-10, -10],
    [10, -10],
    [0, 0],
    [-10, 10],
    [10, 10],
  ],
}

export const die = (count: 2 | 5, hue: HueName = 'yellow'): Piece =>
  join(
    box(0, 0, 46, 46, 10, {fill: hues[hue].base}),
    ...pips[count].map(([x, y]) => circle(x, y, 4.5, {fill: ink, width: 0})),
    shine('M-17 -8V-10Q-17 -17 -10 -17', 3.5),
  )

/** Lines of a list, the first ones done. */
export const checklist = (count = 3, done = count): Piece =>
  join(
    ...Array.from({length: count}, (_, i) => {
      // Rows are 15 apart and centred: three rows lie at -15, 0 and 15, two at -7.5 and 7.5.
      const y = (i - (count - 1) / 2) * 15
      return join(
        i < done ? at(-12, y, tick(hues.green.shade, 8), {scale: 0.5}) : box(-12, y, 7, 7, 1.5, {width: 2.5}),
        path(`M-3 ${y}H15`, {width: 3}),
      )
    }),
  )

/** A market stall, about 170 wide: its roof and its counter stand around who keeps it. */
export const stall = (keeper: Piece, goods: Piece, hue: HueName = 'pink'): Piece => {
  // Even stripes take the hue and odd ones the paper colour, so with five of them both ends are
  // coloured.
  const stripes = Array.from({length: 5}, (_, i) => {
    // Left edges at -80, -48, -16, 16 and 48; the last stripe ends at 80, flush with the roof's
    // lower edge.
    const x = -80 + i * 32
    return path(`M${x} -70H${x + 32}V-48Q${x + 32} -34 ${x + 16} -34T${x} -48Z`, {
      fill: i % 2 ? paper : hues[hue].base,
    })
  })
  // The keeper stands before the posts but behind counter and roof, and the goods lie before the
  // counter. Neither piece is moved, so callers place them in the stall's own coordinates; the
  // counter top's upper edge is at y 15.5.
  return join(
    path('M-70 -50V60M70 -50V60', {width: 9}),
    path('M-70 -50V60M70 -50V60', {stroke: hues.yellow.shade, width: 3}),
    keeper,
    box(0, 48, 158, 54, 5, {fill: hues.yellow.base}),
    path('M-40 34V66M0 34V66M40 34V66', {stroke: hues.yellow.shade, width: 3}),
    box(0, 22, 172, 13, 5, {fill: hues[hue].light}),
    goods,
    path('M-68 -92H68L80 -69H-80Z', {fill: hues[hue].shade}),
    ...stripes,
  )
}

/** A fingertip's lines. */
export const fingerprint = (): Piece =>
  path(
    'M-24 12V-2A24 24 0 0 1 21 -14M25 -2V10M-14 22Q-12 14 -12 -2A12 12 0 0 1 12 -2Q12 14 8 25M0 -2Q1 16 -4 28M-22 22L-23 24M24 18L23 22',
    {width: 4.5},
  )

/** What makes a paper official. */
export const seal = (hue: HueName = 'yellow', ribbon: HueName = 'pink'): Piece =>
  join(
    path('M-11 6L-14 26L-6 21L0 27L6 21L14 26L11 6Z', {fill: hues[ribbon].base}),
    circle(0, -3, 17, {fill: hues[hue].base}),
    circle(0, -3, 8, {fill: hues[hue].light, width: 3}),
  )
