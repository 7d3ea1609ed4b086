import {at, box, circle, join, path, type Piece, shine} from './canvas'
import {initial, tick} from './marks'
import {type HueName, hues, ink, paper} from './palette'
import {bankCard} from './things'

/** What the monsters play their scenes with, each around its middle. */

export const laptop = (screen: Piece = '', hue: HueName = 'grey'): Piece =>
  join(
    box(0, -6, 82, 56, 7, {fill: hues.night.base}),
    box(0, -6, 71, 45, 3, {fill: paper, width: 0}),
    screen,
    path('M-48 22H48V25Q48 31 42 31H-42Q-48 31 -48 25Z', {fill: hues[hue].base}),
    path('M-9 22H9', {width: 5}),
  )

export const pointer = (): Piece =>
  path('M0 0L15 8L8.500 10.500L12 18L7.500 20L4.500 12.500L0 17Z', {fill: paper, width: 3})

/** A terminal in a shop, 44 by 66, its paper slot on top. */
export const terminal = (hue: HueName = 'purple'): Piece =>
  join(
    box(0, 0, 46, 68, 9, {fill: hues[hue].base}),
    box(0, -16, 33, 22, 4, {fill: paper, width: 3}),
    ...[-10, 0, 10].flatMap((x) =>
      [6, 15, 24].map((y) => circle(x, y, 3, {fill: hues[hue].light, width: 0})),
    ),
  )

/** A card at a terminal that takes it; fills a tutorial's tile. */
export const paying = (): Piece =>
  join(
    at(-20, 12, terminal(), {scale: 1.6}),
    at(-20, -13, tick(hues.green.shade, 7)),
    at(30, -26, bankCard('pink', 'blue'), {scale: 1.05, turn: -18}),
  )

/** Its handle's upper end is the origin; 78 long. */
export const broom = (): Piece =>
  join(
    path('M0 0V52', {width: 8.5}),
    path('M0 0V52', {stroke: hues.pink.light, width: 3}),
    path('M-9 50H9L16 76Q0 81 -16 76Z', {fill: hues.yellow.base}),
    path('M-5 62L-7 72M4 62L6 72', {width: 2.5}),
    path('M-10 50H10', {stroke: ink, width: 8}),
    path('M-9 50H9', {stroke: hues.pink.base, width: 3}),
  )

export const cone = (): Piece =>
  join(
    path('M-9 -2L0 24L9 -2Z', {fill: hues.yellow.shade, width: 3}),
    path('M-5 3L3 12M5 3L-3 12', {width: 1.8}),
  )

export const scoop = (hue: HueName = 'pink'): Piece =>
  join(
    path('M-12 3A12 12 0 1 1 12 3Q12 7 8 6Q4 10 0 6Q-4 10 -8 6Q-12 7 -12 3Z', {
      fill: hues[hue].base,
      width: 3,
    }),
    shine('M-6 -3Q-5 -7 -1 -7.500', 2.5),
  )

export const splat = (hue: HueName = 'pink'): Piece =>
  path('M-19 3Q-21 -2 -13 -3Q-9 -9 0 -8Q9 -10 12 -4Q21 -4 20 2Q19 5 12 4Q4 7 -4 4Q-13 7 -19 3Z', {
    fill: hues[hue].base,
    width: 3,
  })

/** A printer of cards seen from the front; what it prints comes out below. */
export const printer = (hue: HueName = 'blue'): Piece =>
  join(
    path('M-30 -22V-33Q-30 -38 -25 -38H25Q30 -38 30 -33V-22Z', {fill: hues.white.base}),
    box(0, 0, 92, 46, 11, {fill: hues[hue].base}),
    path('M-33 15H33', {width: 7}),
    at(-1, -6, initial({fill: paper, width: 4.5}), {scale: 0.42}),
    shine('M-38 -4V-8Q-38 -15 -31 -15'),
  )

/** What lies under its glass shows through, unless the glass is full. */
export const magnifier = (glass = 0.45): Piece =>
  join(
    path('M13 13L25 25', {width: 13}),
    path('M14.500 14.500L25 25', {stroke: hues.pink.base, width: 6}),
    circle(0, 0, 17, {fill: hues.blue.light, opacity: glass, width: 0}),
    circle(0, 0, 17, {width: 9}),
    circle(0, 0, 17, {stroke: hues.white.base, width: 2.5}),
    shine('M-9 -2Q-8 -8 -2 -9', 3),
  )

/** A die showing its five. */
export const die = (hue: HueName = 'white'): Piece =>
  join(
    box(0, 0, 30, 30, 7, {fill: hues[hue].base}),
    ...[
      [0, 0],
      [-7, -7],
      [7, -7],
      [-7, 7],
      [7, 7],
    ].map(([x = 0, y = 0]) => circle(x, y, 2.6, {fill: ink, width: 0})),
  )

export const bulb = (): Piece =>
  join(
    path('M-6 12H6V17Q6 20 3 20H-3Q-6 20 -6 17Z', {fill: hues.grey.base, width: 3}),
    path('M0 -18A14 14 0 0 1 8 7Q6 9 6 12H-6Q-6 9 -8 7A14 14 0 0 1 0 -18Z', {
      fill: hues.yellow.base,
      width: 3,
    }),
    shine('M-7 -5Q-6 -10 -2 -11', 2.5),
  )
