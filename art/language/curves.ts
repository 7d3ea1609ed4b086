/** Outlines as an animation player wants them: corners, each with its two handles. */
export type Point = [number, number]

export interface Curve {
  corners: Point[]
  /** Handles relative to their corner: towards the one before and the one after. */
  before: Point[]
  after: Point[]
  isClosed: boolean
}

/**
 * How many numbers one step of each letter takes. L takes 2, so the four numbers of `L1 2 3 4`
 * make two steps.
 */
const HANDLES: Record<string, number> = {M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0}

interface Step {
  letter: string
  values: number[]
}

/** The letters of an SVG path, each with its own numbers. */
const steps = (d: string): Step[] =>
  [...d.matchAll(/([a-z])([^a-z]*)/gi)].flatMap(([, letter = '', rest = '']) => {
    // A minus or a second dot starts a new number, so `1.5.5-2` reads as 1.5, 0.5 and -2.
    const values = [...rest.matchAll(/-?(?:\d*\.\d+|\d+)(?:e-?\d+)?/g)].map(Number)
    const size = HANDLES[letter.toUpperCase()]
    if (size === undefined) throw new Error(`Unknown path letter ${letter}`)
    // Z has no numbers to divide up: 0 / 0 would give a list without entries and the closing would
    // be lost.
    if (size === 0) return [{letter, values: []}]
    return Array.from({length: values.length / size}, (_, i) => ({
      // Further pairs after a move are lines.
      letter: i === 0 ? letter : letter.replace('M', 'L').replace('m', 'l'),
      values: values.slice(i * size, (i + 1) * size),
    }))
  })

/** An arc of an ellipse, cut into pieces of at most a quarter turn: control, control, end. */
const arc = ([x0, y0]: Point, [rx, ry, turn, isLarge, isRight, x, y]: number[] & {length: 7}): Point[] => {
  const tilt = (turn! * Math.PI) / 180
  const [cos, sin] = [Math.cos(tilt), Math.sin(tilt)]
  // Half the way from end to start. With the middle between them as origin and the tilt undone,
  // the start lies at (px, py) and the end at (-px, -py).
  const [dx, dy] = [(x0 - x!) / 2, (y0 - y!) / 2]
  const [px, py] = [cos * dx + sin * dy, cos * dy - sin * dx]
  // Radii too short to span both points grow until they just do: radius 5 over a distance of 20
  // gives 2, so both become 10.
  const stretch = Math.max(1, Math.sqrt((px / rx!) ** 2 + (py / ry!) ** 2))
  const [a, b] = [rx! * stretch, ry! * stretch]
  const rest = a * a * py * py + b * b * px * px
  // Rounding can push the difference just below zero after a stretch, and its root would be NaN.
  // Two centres fit; the flags choose between them by the sign.
  const away = Math.sqrt(Math.max(0, (a * a * b * b - rest) / rest)) * (isLarge === isRight ? -1 : 1)
  const [cx, cy] = [(away * a * py) / b, (-away * b * px) / a]
  const start = Math.atan2((py - cy) / b, (px - cx) / a)
  let sweep = Math.atan2((-py - cy) / b, (-px - cx) / a) - start
  // The difference of two angles may run the wrong way round, so a full turn is added or taken
  // until its sign fits the flag.
  if (isRight && sweep < 0) sweep += Math.PI * 2
  if (!isRight && sweep > 0) sweep -= Math.PI * 2
  // From the unit circle back to the path: scaled by the radii, moved to the centre, tilted, then
  // shifted to the middle of the two points.
  const place = (u: number, v: number): Point => [
    cos * (cx + a * u) - sin * (cy + b * v) + (x0 + x!) / 2,
    sin * (cx + a * u) + cos * (cy + b * v) + (y0 + y!) / 2,
  ]
  // The small allowance keeps a rounded quarter turn from becoming two pieces. A half turn gives
  // 2.
  const count = Math.ceil(Math.abs(sweep) / (Math.PI / 2) - 1e-6)
  const step = sweep / count
  // Length of a handle on the unit circle, about 0.552 for a quarter turn.
  const reach = (4 / 3) * Math.tan(step / 4)
  return Array.from({length: count}, (_, i) => {
    const [from, to] = [start + i * step, start + (i + 1) * step]
    return [
      place(Math.cos(from) - reach * Math.sin(from), Math.sin(from) + reach * Math.cos(from)),
      place(Math.cos(to) + reach * Math.sin(to), Math.sin(to) - reach * Math.cos(to)),
      place(Math.cos(to), Math.sin(to)),
    ]
  }).flat()
}

const minus = ([a, b]: Point, [c, d]: Point): Point => [a - c, b - d]
const between = ([a, b]: Point, [c, d]: Point, share: number): Point => [
  a + (c - a) * share,
  b + (d - b) * share,
]

export const curvesOf = (d: string): Curve[] => {
  const curves: Curve[] = []
  let here: Point = [0, 0]
  let start: Point = [0, 0]
  /** The last handle, which S and T mirror. */
  let handle: Point | undefined
  let last = ''

  const begin = (point: Point) =>
    curves.push({corners: [point], before: [[0, 0]], after: [[0, 0]], isClosed: false})
  const bend = (first: Point, second: Point, end: Point) => {
    // Drawing on after a Z without a move opens a new curve where the closed one began.
    if (last === 'Z') begin(here)
    const curve = curves.at(-1)!
    // A corner's outgoing handle is known only when the next piece arrives, so it stays zero until
    // then. The three lists keep equal lengths.
    curve.after[curve.after.length - 1] = minus(first, here)
    curve.corners.push(end)
    curve.before.push(minus(second, end))
    curve.after.push([0, 0])
    here = end
    last = ''
  }
  const mirrored = (): Point => (handle ? [2 * here[0] - handle[0], 2 * here[1] - handle[1]] : here)

  for (const {letter, values} of steps(d)) {
    const kind = letter.toUpperCase()
    const [ox, oy] = letter === kind ? [0, 0] : here
    const point = (i: number): Point => [values[i]! + ox, values[i + 1]! + oy]
    // Stays undefined for moves, lines and arcs, so an S or T after them starts with its handle on
    // the corner itself.
    let next: Point | undefined
    const quad = (control: Point, end: Point) => {
      next = control
      // Two thirds of the way to the single control gives the same curve with two handles: from
      // (0, 0) towards (30, 0), the first lies at (20, 0).
      bend(between(here, control, 2 / 3), between(end, control, 2 / 3), end)
    }
    const line = (end: Point) => bend(here, end, end)
    if (kind === 'M') {
      here = start = point(0)
      begin(here)
      last = ''
    } else if (kind === 'L') line(point(0))
    else if (kind === 'H') line([values[0]! + ox, here[1]])
    else if (kind === 'V') line([here[0], values[0]! + oy])
    else if (kind === 'C') {
      next = point(2)
      bend(point(0), next, point(4))
    } else if (kind === 'S') {
      next = point(0)
      bend(mirrored(), next, point(2))
    } else if (kind === 'Q') quad(point(0), point(2))
    else if (kind === 'T') quad(mirrored(), point(0))
    else if (kind === 'A') {
      const end = point(5)
      const bits = arc(here, [...values.slice(0, 5), ...end] as number[] & {length: 7})
      for (let i = 0; i < bits.length; i += 3) bend(bits[i]!, bits[i + 1]!, bits[i + 2]!)
      // Takes the exact end instead of the one computed by sines, so rounding doesn't carry into
      // later relative steps.
      here = end
    } else {
      close(curves.at(-1)!)
      here = start
      last = 'Z'
    }
    handle = next
  }
  return curves
}

/** A last corner on top of the first is the same corner. */
const close = (curve: Curve) => {
  curve.isClosed = true
  const [first, end] = [curve.corners[0]!, curve.corners.at(-1)!]
  if (curve.corners.length < 2 || Math.hypot(first[0] - end[0], first[1] - end[1]) > 0.001) return
  curve.corners.pop()
  curve.after.pop()
  // The dropped corner held the handle of the closing piece, which now leads into the first
  // corner.
  curve.before[0] = curve.before.pop()!
}
