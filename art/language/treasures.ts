/*
 * Draws objects for lessons about money as strings of markup, reusing the coin drawn elsewhere.
 * Parts are given from back to front, and several drawings rely on that to put things inside
 * others: coins in the jar, goods in the basket. Where a fill would swallow an edge, the outline
 * is drawn a second time on top. The slice and its toppings are shared constants, from which the
 * pizza is made by turning.
 */
import {at, box, circle, join, oval, path, type Piece, shine} from './canvas'
import {type HueName, hues, ink, paper} from './palette'
import {coin} from './things'

/** What lessons about money tell of, each around its middle and about 70 across. */

const heap = [
  [-15, 26],
  [1, 27],
  [16, 26],
  [-7, 14],
  [9, 14],
  [1, 2],
]

/** A jar with up to six coins in it. */
export const jar = (coins = 4, label: Piece = '', hue: HueName = 'blue'): Piece => {
  // Drawn once filled, behind the coins, and once more after them, so that the jar's edge runs
  // over the coins. The heap is listed from the bottom up: four coins give the lower row of three
  // and one above. A number beyond six adds nothing, and an empty label leaves out its round patch
  // as well.
  const outline = 'M-22 -24H22Q29 -20 29 -10V26Q29 37 18 37H-18Q-29 37 -29 26V-10Q-29 -20 -22 -24Z'
  return join(
    path(outline, {fill: paper}),
    ...heap.slice(0, coins).map(([x = 0, y = 0]) => at(x, y, coin(9))),
    path(outline),
    box(0, -29, 48, 12, 4, {fill: hues[hue].base}),
    label && join(circle(0, 4, 15, {fill: hues[hue].light, width: 3}), at(0, 4, label)),
    shine('M-21 -10V0', 3.5),
  )
}

/**
 * The mark sits at x 10, right of the middle, to keep clear of the hole at -20. The string reaches
 * out to (-44, -30), beyond the tag itself.
 */
export const priceTag = (mark: Piece, hue: HueName = 'green'): Piece =>
  join(
    path('M-36 0L-18 -24H30Q37 -24 37 -17V17Q37 24 30 24H-18Z', {fill: hues[hue].base}),
    circle(-20, 0, 5, {fill: paper, width: 3}),
    path('M-20 0Q-34 -16 -44 -30', {width: 3}),
    at(10, 0, mark),
  )

export const apple = (): Piece =>
  join(
    path('M0 -14Q-2 -26 6 -33', {width: 4.5}),
    path('M5 -25Q16 -37 25 -27Q16 -17 5 -25Z', {fill: hues.green.base, width: 3}),
    path('M0 -14C-10 -23 -31 -19 -31 3C-31 22 -17 35 -8 33Q0 30 8 33C17 35 31 22 31 3C31 -19 10 -23 0 -14Z', {
      fill: hues.red.base,
    }),
    shine('M-23 2Q-22 -8 -14 -10'),
  )

/** A winter hat: what nobody here can do without. */
export const toque = (hue: HueName = 'blue'): Piece =>
  join(
    path('M-28 12Q-30 -24 0 -25T28 12Z', {fill: hues[hue].base}),
    path('M-11 -20Q-17 -4 -15 10M11 -20Q17 -4 15 10', {stroke: hues[hue].shade, width: 4}),
    circle(0, -29, 10, {fill: paper}),
    box(0, 18, 66, 17, 8, {fill: hues[hue].light}),
  )

/**
 * The wide first stroke includes handlebar and saddle post, the coloured second one just the
 * frame, so those two stay dark. The frame's points stand in both paths and have to be changed
 * together.
 */
export const bike = (hue: HueName = 'pink'): Piece =>
  join(
    circle(-24, 14, 17, {fill: paper, width: 5}),
    circle(24, 14, 17, {fill: paper, width: 5}),
    path('M-24 14L-9 -10H14L2 14ZM-9 -10L2 14M14 -10L24 14M14 -10L11 -22H21M-9 -10L-12 -18', {width: 9}),
    path('M-24 14L-9 -10H14L2 14ZM-9 -10L2 14M14 -10L24 14', {stroke: hues[hue].base, width: 4}),
    path('M-19 -20H-6', {width: 7}),
  )

/**
 * The goods come first and reach below the basket's edge at y -6, where the basket and then its
 * rim cover them. That is why the apple seems to lie inside.
 */
export const basket = (): Piece =>
  join(
    at(-14, -12, apple(), {scale: 0.5}),
    path('M2 -4V-30Q2 -33 5 -33H19Q22 -33 22 -30V-4Z', {fill: paper, width: 3}),
    path('M2 -20H22V-10H2Z', {fill: hues.blue.base, width: 3}),
    path('M-34 -6H34L27 28Q26 33 20 33H-20Q-26 33 -27 28Z', {fill: hues.yellow.base}),
    path('M-14 4L-11 24M0 4V24M14 4L11 24', {stroke: hues.yellow.shade, width: 4}),
    box(0, -5, 74, 10, 5, {fill: hues.pink.base}),
  )

/** A till's slip; its last line is what has to be paid. */
export const receipt = (): Piece =>
  join(
    path('M-23 -36H23V33L15.500 27L8 33L0 27L-8 33L-15.500 27L-23 33Z', {fill: paper}),
    ...[-25, -15, -5].map((y) => path(`M-14 ${y}H1M9 ${y}H14`, {width: 3})),
    path('M-14 7H14', {width: 2, stroke: hues.grey.shade}),
    path('M-14 17H-3M4 17H14', {stroke: hues.pink.base, width: 5}),
  )

/**
 * The rings have a radius of 4.5, so a width of 5 leaves a hole of radius 2; a width of 9 would
 * close it.
 */
export const percent = (stroke: string = ink, width = 5): Piece =>
  join(
    path('M9 -11L-9 11', {stroke, width}),
    circle(-8, -7, 4.5, {stroke, width}),
    circle(8, 7, 4.5, {stroke, width}),
  )

/** What a cheat throws out, with the bait on it. */
export const fishHook = (bait: Piece): Piece =>
  join(
    path('M8 -80V14Q8 34 -9 34T-26 16', {width: 9}),
    path('M8 -80V14Q8 34 -9 34T-26 16', {stroke: hues.grey.base, width: 3}),
    path('M-34 22L-26 11L-17 20', {width: 5}),
    at(8, -10, bait),
  )

/**
 * The oval is the mouth of the horn. It is painted over the horn's right edge at x 20 and has
 * nearly the same height.
 */
export const megaphone = (hue: HueName = 'pink'): Piece =>
  join(
    path('M-14 10L-8 30H4L-1 12Z', {fill: hues[hue].shade}),
    path('M-30 -8L20 -28V26L-30 11Q-36 8 -36 2T-30 -8Z', {fill: hues[hue].base}),
    oval(20, -1, 8, 27, {fill: hues[hue].light}),
    path('M35 -16L44 -22M37 -1H47M35 14L44 20', {width: 4}),
  )

/**
 * Side, front and opening are stacked shapes that share the ground line at y 28; side and front
 * also share the peak at (-4, -30).
 */
export const tent = (): Piece =>
  join(
    path('M-40 28L-4 -30L8 -26L40 28Z', {fill: hues.yellow.base}),
    path('M-4 -30L-22 28H14Z', {fill: hues.green.base}),
    path('M-4 -8L-12 28H4Z', {fill: ink, width: 0}),
    path('M-4 -30L-8 -38M-4 -30L2 -37', {width: 3.5}),
  )

/**
 * The canopy hides the upper part of the stick painted before it. The two ribs run from the top to
 * points where the scallops meet, at x -12.5 and 12.5.
 */
export const umbrella = (hue: HueName = 'purple'): Piece =>
  join(
    path('M0 -30V26Q0 36 9 36T18 26', {width: 5}),
    path(
      'M-38 2Q-36 -30 0 -31T38 2Q32 -5 25 2Q19 -5 12.500 2Q6 -5 0 2Q-6 -5 -12.500 2Q-19 -5 -25 2Q-32 -5 -38 2Z',
      {
        fill: hues[hue].base,
      },
    ),
    path('M-12.500 2Q-14 -22 0 -31Q14 -22 12.500 2', {width: 3}),
    shine('M-28 -10Q-25 -19 -18 -23'),
  )

/**
 * A sixth of a circle with its point at the origin, reaching up: 17 and 29.4 are 34 times the sine
 * and cosine of 30 degrees. Turns of 60 degrees therefore close the circle. The slice turned by 60
 * is also moved by (20, -12), roughly along its own direction, so it slides straight out.
 */
const slice = 'M0 0L17 -29.400A34 34 0 0 0 -17 -29.400Z'

/**
 * Made once and laid on all six slices. The crust has no stroke of its own and covers the slice's
 * edge, so the outline is drawn again at the end.
 */
const toppings = join(
  path('M17 -29.400A34 34 0 0 0 -17 -29.400L-13.500 -23Q0 -31 13.500 -23Z', {
    fill: hues.yellow.shade,
    width: 0,
  }),
  circle(-3, -20, 4.5, {fill: hues.red.base, width: 2.5}),
  path(slice),
)

/** A pizza in six slices, one of which somebody takes. */
export const pizza = (): Piece =>
  join(
    ...[0, 60, 120, 180, 240, 300].map((turn) =>
      at(turn === 60 ? 20 : 0, turn === 60 ? -12 : 0, join(path(slice, {fill: hues.yellow.base}), toppings), {
        turn,
      }),
    ),
  )

/** Digits that nobody else may read. */
export const hiddenDigits = (count: number): Piece =>
  join(
    ...Array.from({length: count}, (_, i) =>
      circle((i - (count - 1) / 2) * 8, 0, 2.6, {fill: ink, width: 0}),
    ),
  )
