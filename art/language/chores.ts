/*
 * Each function returns a bare piece around its own origin, to be placed with at and wrapped by a
 * picture elsewhere. Nothing is shared between calls, and only ownTask builds on another drawing
 * here, the pencil. Depth comes from painting order alone, so swapping lines changes what hides
 * what. Rods are made of a wide ink stroke with a narrower coloured one on top.
 */
import {at, box, circle, join, oval, path, type Piece, shine} from './canvas'
import {type HueName, hues, ink, paper} from './palette'

/** The work of a house, each around its middle and about 70 across. */

export const sprayBottle = (): Piece =>
  at(
    6,
    1,
    join(
      path('M-9 -8H11Q21 0 21 11V28Q21 35 14 35H-10Q-17 35 -17 28V11Q-17 0 -9 -8Z', {fill: hues.blue.base}),
      path('M-11 -12Q-14 -4 -20 0', {width: 5}),
      path('M-17 -34H8Q20 -34 20 -22V-9H-8V-20H-17Z', {fill: hues.pink.base}),
      path('M-17 14H21V27H-17Z', {fill: paper}),
      path('M-28 -36L-33 -39M-28 -27H-35M-28 -18L-33 -15', {width: 4}),
      shine('M-9 6Q-9 2 -5 -1'),
    ),
  )

/**
 * The blanket is painted over mattress and pillow, and its lighter fold repeats the same left
 * edge, so both paths change together. The posts are 10 wide in ink and 4 in yellow, leaving 3 of
 * outline on either side.
 */
export const bed = (): Piece =>
  join(
    box(1, 14, 66, 17, 4, {fill: paper}),
    box(-17, 0, 24, 14, 6, {fill: hues.blue.light}),
    path('M-4 22V3Q-4 -6 6 -6H24Q35 -6 35 5V22Z', {fill: hues.pink.base}),
    path('M-4 22V3Q-4 -6 6 -6H9V22Z', {fill: hues.pink.light}),
    shine('M16 0H22'),
    path('M-33 32V-26M35 32V-4', {width: 10}),
    path('M-33 31V-25M35 31V-3', {stroke: hues.yellow.base, width: 4}),
  )

/**
 * Grass comes first to stay behind the housing, and the housing hides the foot of the handle.
 * Wheels and grass both end at y 32, a common ground line. The final scale thins the outlines too,
 * from 3.5 to about 3.2.
 */
export const mower = (): Piece =>
  at(
    4,
    0,
    join(
      path('M-38 32Q-38 23 -42 17Q-35 19 -33 24Q-32 14 -28 11Q-28 22 -26 32Z', {
        fill: hues.green.base,
        width: 3,
      }),
      path('M14 2L26 -31H35', {width: 6}),
      box(-8, -6, 24, 16, 5, {fill: hues.yellow.base}),
      path('M-33 20V14Q-33 1 -20 1H16Q30 1 31 14V20Z', {fill: hues.red.base}),
      circle(-19, 22, 10, {fill: paper}),
      circle(19, 22, 10, {fill: paper}),
      circle(-19, 22, 2.5, {fill: ink}),
      circle(19, 22, 2.5, {fill: ink}),
      shine('M-25 13Q-24 8 -19 7'),
    ),
    {scale: 0.92},
  )

/**
 * Both ears are in one path, the right one being the left with its x signs turned; edit them as a
 * pair. The tongue is painted before the muzzle, which hides it down to y 24. The glints are
 * shifted by -1.5 in both eyes rather than mirrored, so the light comes from one side.
 */
export const dog = (): Piece =>
  join(
    path('M0 -30C21 -30 27 -14 27 4C27 22 16 32 0 32S-27 22 -27 4C-27 -14 -21 -30 0 -30Z', {
      fill: hues.yellow.base,
    }),
    path(
      'M-14 -27Q-37 -34 -38 -4Q-37 12 -28 8Q-20 -2 -14 -27ZM14 -27Q37 -34 38 -4Q37 12 28 8Q20 -2 14 -27Z',
      {
        fill: hues.yellow.shade,
      },
    ),
    path('M-6 20V28Q0 37 6 28V20Z', {fill: hues.pink.base, width: 3}),
    oval(0, 13, 14, 11, {fill: paper, width: 3}),
    path('M0 10V17', {width: 3}),
    oval(0, 7, 6.5, 4.5, {fill: ink, width: 0}),
    circle(-11, -6, 4.5, {fill: ink, width: 0}),
    circle(11, -6, 4.5, {fill: ink, width: 0}),
    circle(-12.5, -7.5, 1.5, {fill: paper, width: 0}),
    circle(9.5, -7.5, 1.5, {fill: paper, width: 0}),
  )

/**
 * The yellow panel follows the rounded top corners of the 60 by 70 body, so resizing one means
 * redrawing the other. The water has no outline and ends at y 21, just where the inner edge of the
 * glass's outline lies: 9 + 13.5 - 1.5.
 */
export const washer = (): Piece =>
  join(
    box(0, 0, 60, 70, 8, {fill: paper}),
    path('M-30 -18V-27Q-30 -35 -22 -35H22Q30 -35 30 -27V-18Z', {fill: hues.yellow.base}),
    circle(-19, -26.5, 3.5, {fill: paper, width: 2.5}),
    path('M4 -26.500H20', {width: 4}),
    circle(0, 9, 20, {fill: hues.grey.base}),
    circle(0, 9, 13.5, {fill: hues.blue.light, width: 3}),
    path('M-12 11Q-6 5 0 10T12 10Q11 21 0 21T-12 11Z', {fill: hues.blue.base, width: 0}),
    shine('M-8 4Q-6 0 -2 0', 3),
  )

/**
 * Wheels and handle are painted first, so the body hides the upper half of the wheels and the lid
 * hides the ends of the handle. The lid overhangs the body by 5 on both sides.
 */
export const wheelieBin = (): Piece =>
  join(
    circle(-15, 31, 6, {fill: hues.night.base}),
    circle(15, 31, 6, {fill: hues.night.base}),
    path('M-25 -18H25L20 31H-20Z', {fill: hues.green.base}),
    path('M-10 -6L-8 20M10 -6L8 20M0 -6V20', {stroke: hues.green.shade, width: 4}),
    path('M-8 -30Q-8 -36 0 -36T8 -30', {width: 4}),
    box(0, -24, 60, 13, 5, {fill: hues.green.shade}),
    shine('M-23 -24H-14', 3.5),
  )

/**
 * Only the shovel is turned by 18 degrees; the snow lies outside that group, so it stays level and
 * covers the tip of the blade. The flakes' zero defaults are not used, as all four pairs hold two
 * numbers.
 */
export const snowShovel = (): Piece =>
  join(
    at(
      4,
      -6,
      join(
        path('M0 -26V8', {width: 9}),
        path('M0 -25V8', {stroke: hues.yellow.base, width: 3}),
        box(0, -28, 22, 9, 4, {fill: hues.yellow.base}),
        path('M-16 2H16V24Q16 32 0 32T-16 24Z', {fill: hues.red.base}),
        path('M-6 9V23M6 9V23', {stroke: hues.red.shade, width: 3.5}),
      ),
      {turn: 18},
    ),
    path('M-34 32Q-36 22 -25 20Q-20 10 -8 16Q4 8 12 18Q20 12 26 20Q36 22 34 32Z', {fill: paper}),
    ...[
      [-26, -26],
      [-18, -8],
      [-33, 2],
      [33, 0],
    ].map(([x = 0, y = 0]) => circle(x, y, 3.5, {fill: paper, width: 2.5})),
  )

/**
 * The paper shape lies under everything, and the coloured shaft ends in a notch above it, which
 * leaves the bare wood showing. The tip is at 0 32, pointing down; hue colours the shaft alone.
 */
export const pencil = (hue: HueName = 'yellow'): Piece =>
  join(
    path('M-8 -20H8V16L0 32L-8 16Z', {fill: paper}),
    path('M-8 -20H8V15L0 11L-8 15Z', {fill: hues[hue].base}),
    path('M-8 -20V-26Q-8 -32 0 -32T8 -26V-20Z', {fill: hues.pink.base}),
    path('M-2 27L0 32L2 27Z', {fill: ink}),
  )

/**
 * The written lines get shorter downwards, ending at 8, -2 and -9, to make room for the pencil.
 * Scaled by 0.95 and turned by 38 degrees, its tip lands near -1 36, just past the sheet's lower
 * edge at 34.
 */
export const ownTask = (): Piece =>
  join(
    box(-6, 1, 52, 66, 7, {fill: paper}),
    path('M-32 -16V-25Q-32 -32 -25 -32H13Q20 -32 20 -25V-16Z', {fill: hues.purple.base}),
    path('M-21 -3H8M-21 9H-2M-21 21H-9', {width: 4}),
    at(18, 12, pencil(), {turn: 38, scale: 0.95}),
  )
