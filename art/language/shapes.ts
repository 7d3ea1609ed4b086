/*
 * Turns the markup of a drawing into the nested shape objects of an animation document. shapesOf
 * walks the tags in order and keeps a stack of matrices for the open groups; a form's tag becomes
 * path text, then curves, then outlines with their points already moved. The groups themselves
 * disappear, and only their transforms are carried down, so paints must stand on the forms. The
 * list is turned round at the end because markup paints the last form on top while the document
 * puts the first there.
 */
import type {Piece} from './canvas'
import {type Curve, curvesOf, type Point} from './curves'

/**
 * A drawing as the shapes of an animation document. Every place and size is worked out here, so that
 * players need nothing but outlines, fills and strokes.
 */
export interface Shape {
  ty: string
  [field: string]: unknown
}

/**
 * Read as [a, b, c, d, e, f], a point goes to x' = a x + c y + e and y' = b x + d y + f.
 */
type Matrix = [number, number, number, number, number, number]
type Attributes = Record<string, string>

const UNMOVED: Matrix = [1, 0, 0, 1, 0, 0]

/**
 * The right matrix acts first. Moving by 10 on the left and doubling on the right sends x 3 to 16;
 * swapped, it would be 26.
 */
const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
]

const matrixOf = (transform = ''): Matrix =>
  [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce<Matrix>((sofar, [, name, inside = '']) => {
    // A missing second number means 0 for translate but the same factor again for scale.
    const [x = 0, y] = inside.split(/[\s,]+/).map(Number)
    if (name === 'translate') return times(sofar, [1, 0, 0, 1, x, y ?? 0])
    if (name === 'scale') return times(sofar, [x, 0, 0, y ?? x, 0, 0])
    if (name !== 'rotate') throw new Error(`Unknown transform ${name}`)
    const [cos, sin] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180)]
    return times(sofar, [cos, sin, -sin, cos, 0, 0])
  }, UNMOVED)

/**
 * Adding 0 turns the minus zero that -0.001 rounds to into a plain 0.
 */
export const rounded = (value: number, digits = 2) => Number(value.toFixed(digits)) + 0

const still = (k: unknown) => ({a: 0, k})

const outline = ({corners, before, after, isClosed}: Curve, [a, b, c, d, e, f]: Matrix): Shape => {
  // Handles are offsets from their corner, so they are turned and scaled but not shifted by e and
  // f.
  const handle = ([x, y]: Point) => [rounded(a * x + c * y), rounded(b * x + d * y)]
  return {
    ty: 'sh',
    ks: still({
      c: isClosed,
      v: corners.map(([x, y]) => [rounded(a * x + c * y + e), rounded(b * x + d * y + f)]),
      i: before.map(handle),
      o: after.map(handle),
    }),
  }
}

/** Every form is a path in the end. */
const pathOf = (tag: string, look: Attributes): string => {
  const number = (name: string) => Number(look[name] ?? 0)
  if (tag === 'path') return look.d ?? ''
  if (tag === 'rect') {
    const [x, y, w, h] = [number('x'), number('y'), number('width'), number('height')]
    // The radius is held to half the shorter side, otherwise the straight runs would turn
    // negative.
    const r = Math.min(number('rx'), w / 2, h / 2)
    if (r === 0) return `M${x} ${y}h${w}v${h}h${-w}Z`
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`
    // Clockwise from the end of the upper left corner; a 10 by 5 box with radius 2 has straight
    // runs of 6, 1, -6 and -1.
    return `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}Z`
  }
  const [rx, ry] = tag === 'circle' ? [number('r'), number('r')] : [number('rx'), number('ry')]
  const [x, y] = [number('cx'), number('cy')]
  // Two half turns, because an arc that ends where it starts draws nothing.
  return `M${x} ${y - ry}A${rx} ${ry} 0 0 1 ${x} ${y + ry}A${rx} ${ry} 0 0 1 ${x} ${y - ry}Z`
}

const colour = (hex: string) => {
  // Short colours have their digits doubled: #fa0 becomes #ffaa00.
  const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex
  return still([...[1, 3, 5].map((i) => rounded(parseInt(full.slice(i, i + 2), 16) / 255, 3)), 1])
}

const isPainted = (value?: string): value is string => value !== undefined && value !== 'none'

const element = (tag: string, look: Attributes, place: Matrix, trim?: Shape): Shape => {
  const opacity = still(Math.round(Number(look.opacity ?? 1) * 100))
  // Strokes must grow with the form. The root of the determinant gives one factor even for uneven
  // scaling: 2 by 8 gives 4.
  const size = Math.sqrt(Math.abs(place[0] * place[3] - place[1] * place[2]))
  // The order matters: the trim and the paints act on the outlines before them, and the stroke
  // comes before the fill to lie on top of it.
  const parts: (Shape | false | undefined)[] = [
    ...curvesOf(pathOf(tag, look)).map((curve) => outline(curve, place)),
    trim,
    isPainted(look.stroke) && {
      ty: 'st',
      c: colour(look.stroke),
      o: opacity,
      w: still(rounded(Number(look['stroke-width'] ?? 1) * size)),
      lc: 2,
      lj: 2,
    },
    isPainted(look.fill) && {
      ty: 'fl',
      c: colour(look.fill),
      o: opacity,
      r: 1,
    },
    {ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100)},
  ]
  return {ty: 'gr', it: parts.filter(Boolean)}
}

/** The shapes of a piece, the foremost first. A trim, when given, cuts every outline of it. */
export const shapesOf = (piece: Piece, trim?: Shape): Shape[] => {
  const places: Matrix[] = [UNMOVED]
  const shapes: Shape[] = []
  for (const [, end, tag = '', rest = ''] of piece.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    if (end) {
      // Only a g has put a matrix on the stack, so only its closing tag may take one off.
      if (tag === 'g') places.pop()
      continue
    }
    const look = Object.fromEntries(
      [...rest.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    )
    const place = times(places.at(-1)!, matrixOf(look.transform))
    if (tag === 'g') places.push(place)
    else shapes.push(element(tag, look, place, trim))
  }
  return shapes.reverse()
}
