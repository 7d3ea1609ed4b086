import {at, join, type Piece} from '../language/canvas'

/** Pieces around the middle of a field `w` by `h`, as a picture that shows itself `scale` times as large. */
const framed = (w: number, h: number, scale: number, pieces: Piece[]): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${w * scale}" height="${h * scale}" viewBox="${-w / 2} ${-h / 2} ${w} ${h}">${pieces.join('')}</svg>`

/** Heads a card or a modal: 100 by 100. */
export const scene = (...pieces: Piece[]) => framed(120, 120, 100 / 120, pieces)

/** Fills a page or a card of its own: 240 by 240. */
export const portrait = (...pieces: Piece[]) => framed(120, 120, 2, pieces)

/** Leads a row or fills a button: 50 by 50. */
export const icon = (...pieces: Piece[]) => framed(80, 80, 50 / 80, pieces)

/** A sign of a few strokes, `size` by `size`, on a field of 40. */
export const sign = (size: number, ...pieces: Piece[]) => framed(40, 40, size / 40, pieces)

/** Sits at the corner of something else: up to 36 by 36. */
export const badge = (...pieces: Piece[]) => framed(44, 44, 36 / 44, pieces)

/** Fills the coloured upper part of a tutorial's tile: 150 by 161. */
export const tile = (...pieces: Piece[]) => framed(150, 161, 1, pieces)

/** A list without entries: 150 by 145. */
export const emptiness = (...pieces: Piece[]) => framed(150, 145, 1, pieces)

/** A payment card, as wide as the widest window leaves it: 450 by 299. */
export const plasticCard = (...pieces: Piece[]) => framed(354, 235, 450 / 354, pieces)

/** Any other field, drawn as large as it's shown. */
export const field = (w: number, h: number, ...pieces: Piece[]) => framed(w, h, 1, pieces)

/** A thing with a badge at its lower right. */
export const marked = (thing: Piece, mark: Piece): Piece =>
  join(at(-4, -4, thing, {scale: 0.88}), at(22, 22, mark, {scale: 0.72}))

/** The same across a whole scene. */
export const markedScene = (thing: Piece, mark: Piece): Piece =>
  join(at(-5, -4, thing, {scale: 1.3}), at(34, 34, mark, {scale: 0.95}))

/** How large a picture shows itself. */
export const sizeOf = (svg: string) => {
  const [, width, height] = /width="([\d.]+)" height="([\d.]+)"/.exec(svg) ?? []
  return {width: Number(width), height: Number(height)}
}
