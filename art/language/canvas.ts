import {ink} from './palette'

/**
 * Pieces are texts of SVG elements around their own origin; `at` puts one into a picture.
 * A picture's outline is `LINE` wide on a canvas of 120.
 */
export type Piece = string

export const LINE = 3.5

export const join = (...pieces: (Piece | false | undefined)[]): Piece => pieces.filter(Boolean).join('')

export const at = (x: number, y: number, piece: Piece, {scale = 1, turn = 0, flip = false} = {}): Piece =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})">${piece}</g>`

interface Paint {
  fill?: string
  stroke?: string
  width?: number
  opacity?: number
}

const paint = ({fill = 'none', stroke = ink, width = LINE, opacity}: Paint) =>
  `fill="${fill}"${width ? ` stroke="${stroke}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"` : ''}${opacity === undefined ? '' : ` opacity="${opacity}"`}`

export const path = (d: string, look: Paint = {}): Piece => `<path d="${d}" ${paint(look)}/>`

export const circle = (x: number, y: number, r: number, look: Paint = {}): Piece =>
  `<circle cx="${x}" cy="${y}" r="${r}" ${paint(look)}/>`

export const oval = (x: number, y: number, rx: number, ry: number, look: Paint = {}): Piece =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" ${paint(look)}/>`

/** A box around its middle. */
export const box = (x: number, y: number, w: number, h: number, r: number, look: Paint = {}): Piece =>
  `<rect x="${x - w / 2}" y="${y - h / 2}" width="${w}" height="${h}" rx="${r}" ${paint(look)}/>`

/** The only light there is: a short white stroke at the upper left. */
export const shine = (d: string, width = 4): Piece => path(d, {stroke: '#ffffff', width, opacity: 0.75})

/** What a thing stands on. */
export const ground = (x: number, y: number, w: number): Piece =>
  oval(x, y, w / 2, w / 14, {fill: ink, width: 0, opacity: 0.1})

export const picture = (width: number, height: number, ...pieces: Piece[]): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${pieces.join('')}</svg>`

/** The same drawing, quietened: what cannot be used now. */
export const quiet = (svg: string): string => {
  const grey = (hex: string) => {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(hex.slice(i, i + 2), 16)) as [number, number, number]
    const lightness = Math.round(150 + ((0.3 * r + 0.59 * g + 0.11 * b) / 255) * 95)
    return `#${lightness.toString(16).padStart(2, '0').repeat(3)}`
  }
  return svg.replace(/#[0-9a-f]{6}\b/gi, grey)
}
