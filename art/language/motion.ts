import type {Piece} from './canvas'
import {rounded, type Shape, shapesOf} from './shapes'

/**
 * Pieces in motion. Times run from 0 to 1 over the whole animation, as its players count them.
 * A key says when a value is reached and how: `[0.4, 10, 'out']`.
 */
export type Ease = 'smooth' | 'in' | 'out' | 'linear' | 'spring' | 'jump'
export type Key<Value> = [time: number, value: Value, ease?: Ease]
export type Track<Value = number> = Value | Key<Value>[]

export interface Moves {
  x?: Track
  y?: Track
  /** Degrees. */
  turn?: Track
  scale?: Track | Track<[number, number]>
  /** 0 to 1. Whatever lies inside takes it too, unless it has its own. */
  opacity?: Track
  /** The point of the piece around which it turns and grows. */
  pivot?: [number, number]
  /** How much of every line is drawn: from `start` to `end`, 0 to 1. */
  start?: Track
  end?: Track
}

export interface Part extends Moves {
  art: Piece | Part[]
}

export const part = (art: Piece | Part[], moves: Moves = {}): Part => ({art, ...moves})

export interface Scene {
  width?: number
  height?: number
  seconds: number
  /** The hindmost first. */
  parts: Part[]
}

const FRAMES = 60

/** Control points of the way between two keys. */
const curves: Record<Exclude<Ease, 'jump'>, [number, number, number, number]> = {
  smooth: [0.45, 0, 0.55, 1],
  in: [0.5, 0, 0.9, 0.6],
  out: [0.1, 0.4, 0.5, 1],
  linear: [0.3, 0.3, 0.7, 0.7],
  spring: [0.3, 1.5, 0.6, 1],
}

const isKeyed = <Value>(track: Track<Value>): track is Key<Value>[] =>
  Array.isArray(track) && Array.isArray(track[0])

const property = <Value>(track: Track<Value>, frames: number, write: (value: Value) => number | number[]) => {
  if (!isKeyed(track)) return {a: 0, k: write(track)}
  const keys = track.map(([time, value, ease = 'smooth']) => ({t: Math.round(time * frames), value, ease}))
  return {
    a: 1,
    k: keys.map(({t, value}, i) => {
      const s = [write(value)].flat()
      const next = keys[i + 1]
      if (!next) return {t, s}
      if (next.t <= t) throw new Error(`Keys of ${JSON.stringify(track)} stand too close or in disorder`)
      if (next.ease === 'jump') return {t, s, h: 1}
      const [ox, oy, ix, iy] = curves[next.ease]
      return {t, s, o: {x: ox, y: oy}, i: {x: ix, y: iy}}
    }),
  }
}

const percent = (value: number) => rounded(value * 100)
const pair = (value: number | [number, number]) =>
  typeof value === 'number' ? [percent(value), percent(value)] : value.map(percent)

const position = ({x = 0, y = 0, pivot: [px, py] = [0, 0]}: Moves, frames: number) => {
  const across = property(x, frames, (value) => rounded(value + px))
  const down = property(y, frames, (value) => rounded(value + py))
  return across.a || down.a ? {s: true, x: across, y: down} : {a: 0, k: [across.k, down.k]}
}

const trim = ({start = 0, end = 1}: Moves, frames: number): Shape => ({
  ty: 'tm',
  s: property(start, frames, percent),
  e: property(end, frames, percent),
  o: {a: 0, k: 0},
  m: 1,
})

/** The animation document of a scene: layers of shapes, those of a group tied to a bare layer. */
export const animation = ({width = 120, height = 120, seconds, parts}: Scene): object => {
  const frames = seconds * FRAMES
  const layers: object[] = []
  const add = ({art, ...moves}: Part, parent?: number, inherited?: Track) => {
    const {opacity = inherited, scale = 1, turn = 0, pivot = [0, 0]} = moves
    const isGroup = typeof art !== 'string'
    const isTrimmed = moves.start !== undefined || moves.end !== undefined
    const ind = layers.length + 1
    layers.push({
      ty: isGroup ? 3 : 4,
      ind,
      ...(parent && {parent}),
      ip: 0,
      op: frames,
      st: 0,
      ks: {
        p: position(moves, frames),
        a: {a: 0, k: pivot},
        s: property(scale as Track<number | [number, number]>, frames, pair),
        r: property(turn, frames, rounded),
        o: isGroup ? {a: 0, k: 0} : property(opacity ?? 1, frames, percent),
      },
      ...(!isGroup && {shapes: shapesOf(art, isTrimmed ? trim(moves, frames) : undefined)}),
    })
    if (isGroup) art.forEach((inner) => add(inner, ind, opacity))
  }
  parts.forEach((one) => add(one))
  return {
    v: '5.7.0',
    fr: FRAMES,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets: [],
    layers: layers.reverse(),
  }
}
