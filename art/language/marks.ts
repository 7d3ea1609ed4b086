/*
 * Draws the brand's ribbon initial, whole or broken, its wordmark, and the small signs for results
 * and celebrations. Nearly all of them are centred on the origin, so a caller can place them
 * without knowing their size. The initial and its halves share one way of layering a ribbon, and
 * most badges lay a sign over a coloured disc. Colours come from the palette by hue name, except
 * where a caller hands over a colour itself.
 */
import {at, box, circle, join, LINE, path, type Piece} from './canvas'
import {type HueName, hues, ink, paper} from './palette'

/**
 * Looks a colour up by its value: '#ff007a' gives '#c4005e'. A colour that is no hue's base serves
 * as its own shade.
 */
const shadeOf = (fill: string) => Object.values(hues).find(({base}) => base === fill)?.shade ?? fill

interface Ribbon {
  fill?: string
  /** Lies on its sloping part. */
  shade?: string
  line?: string
  width?: number
}

/**
 * The outline is drawn a second time as a bare line on top, because the shaded slope would
 * otherwise cover its inner half. The default shade follows whatever fill is given.
 */
const ribbon = (
  edge: string,
  slope: string,
  {fill = hues.yellow.base, shade = shadeOf(fill), line = ink, width = 3.5}: Ribbon,
): Piece =>
  join(path(edge, {fill, width: 0}), path(slope, {fill: shade, width: 0}), path(edge, {stroke: line, width}))

/** The product's initial: a Z of one folded ribbon, 40 by 40 around its middle. */
export const initial = (look: Ribbon = {}): Piece =>
  ribbon('M-20 -20H20V-8L1 8H20V20H-20V8L-1 -8H-20Z', 'M-1 -8H20L1 8H-20Z', look)

/** The initial, broken in two: its upper and its lower half, each in its place. */
export const brokenInitial = (look: Ribbon = {}): [Piece, Piece] => [
  ribbon(
    'M-20 -20H20V-8L10.500 0L3 -5L-3 4L-10.500 0L-1 -8H-20Z',
    'M-1 -8H20L10.500 0L3 -5L-3 4L-10.500 0Z',
    look,
  ),
  ribbon('M20 20H-20V8L-10.500 0L-3 4L3 -5L10.500 0L1 8H20Z', 'M1 8H-20L-10.500 0L-3 4L3 -5L10.500 0Z', look),
]

/** The name in the letters of the initial, 26 high, each letter in a field of 26 and a gap of 6. */
export const wordmark = ({fill = ink} = {}): Piece => {
  // The ring of the last letter runs the opposite way to its outer edge, which keeps the hole open
  // when filled.
  const letters = [
    'M0 0H22V7L9 19H22V26H0V19L13 7H0Z',
    'M0 8H7.5V17Q7.5 20 11 20T14.5 17V8H22V26H15V24Q12.5 26.6 8.5 26.6Q0 26.6 0 18Z',
    'M0 8H7V10Q9.500 7.400 13.500 7.400Q22 7.400 22 16V26H14.500V17Q14.500 14 11 14T7.500 17V26H0Z',
    'M4 2H11.500V8H17V14H11.500V18Q11.500 20 14 20H17V26H12Q4 26 4 18V14H0V8H4Z',
    'M11 7.400A9.600 9.600 0 1 1 11 26.600A9.600 9.600 0 1 1 11 7.400ZM11 13.800A3.200 3.200 0 1 0 11 20.200A3.200 3.200 0 1 0 11 13.800Z',
  ]
  // One start for each outline, in the same order; a letter added above needs its own here. The
  // first is 22 wide and the second starts at 25, which leaves 3 between them.
  const starts = [0, 25, 50, 75, 94]
  return at(
    -58,
    -13,
    join(...letters.map((d, i) => `<path transform="translate(${starts[i]} 0)" d="${d}" fill="${fill}"/>`)),
  )
}

/** Marks that say how something went; around their middle, radius 20. */
const badge = (hue: HueName, sign: Piece): Piece => join(circle(0, 0, 20, {fill: hues[hue].base}), sign)

export const tick = (stroke: string = ink, width = 6): Piece => path('M-9 1L-3 7L9 -6', {stroke, width})
export const cross = (stroke: string = ink, width = 6): Piece => path('M-7 -7L7 7M7 -7L-7 7', {stroke, width})
export const doneBadge = (): Piece => badge('green', tick())
export const failedBadge = (): Piece => badge('red', cross(paper))
export const question = (): Piece =>
  join(path('M-7 -5Q-6 -11 0 -11T6 -5Q6 -1 0 1V4', {width: 5}), circle(0, 11, 3, {fill: ink, width: 0}))
export const questionBadge = (hue: HueName = 'blue'): Piece => badge(hue, question())
export const alertBadge = (hue: HueName = 'yellow'): Piece =>
  badge(hue, join(path('M0 -11V2', {width: 5.5}), circle(0, 10, 3.2, {fill: ink, width: 0})))
export const plusBadge = (hue: HueName = 'yellow'): Piece => badge(hue, path('M0 -9V9M-9 0H9', {width: 5.5}))
/**
 * Both hands are one stroke, from twelve through the middle to about four.
 */
export const clockBadge = (hue: HueName = 'blue'): Piece =>
  join(
    circle(0, 0, 20, {fill: hues[hue].base}),
    circle(0, 0, 13, {fill: paper, width: 0}),
    path('M0 -8V0L6 4', {width: 4}),
  )

export const star = (hue: HueName = 'yellow', width = LINE): Piece =>
  path('M0 -20L6 -7L20 -5L10 5L12 19L0 12L-12 19L-10 5L-20 -5L-6 -7Z', {fill: hues[hue].base, width})

export const heart = (hue: HueName = 'pink'): Piece =>
  path('M0 17C-25 1 -19 -17 -8 -17C-3 -17 0 -13 0 -10C0 -13 3 -17 8 -17C19 -17 25 1 0 17Z', {
    fill: hues[hue].base,
  })

/** Small things in the air that lift a moment: around a middle of radius `r`. */
export const confetti = (r = 50): Piece => {
  const names: HueName[] = ['yellow', 'blue', 'green', 'pink', 'purple']
  return join(
    ...Array.from({length: 10}, (_, i) => {
      // Ten even steps around the circle, all shifted by the same angle. Nothing is random, so the
      // same `r` gives the same picture.
      const angle = (i / 10) * Math.PI * 2 + 0.35
      // Odd pieces lie on the full radius, even ones further in: 50 and 43 for the default. The
      // first lands at (40, 15).
      const away = r * (i % 2 ? 1 : 0.86)
      const x = Math.round(Math.cos(angle) * away)
      const y = Math.round(Math.sin(angle) * away)
      const fill = hues[names[i % names.length] as HueName].base
      // Pieces 0, 3, 6 and 9 are dots, the others strips, each turned further than the one before.
      return i % 3 === 0
        ? circle(x, y, 3, {fill, width: 0})
        : at(x, y, box(0, 0, 8, 4, 1.5, {fill, width: 0}), {turn: i * 47})
    }),
  )
}
