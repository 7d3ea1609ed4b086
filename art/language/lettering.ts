import {join as joinPath} from 'node:path'
import {loadSync, type Path} from 'opentype.js'
import {at, join, type Piece} from './canvas'
import {ink} from './palette'

/** The face of all titles, so that drawn words and written ones are one hand. */
const face = loadSync(
  joinPath(__dirname, '../../node_modules/@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'),
)
const CAPITAL = 20
const size = (CAPITAL * face.unitsPerEm) / face.tables.os2.sCapHeight

/** The face's own curves have one handle; the drawings' compressor stumbles over rows of them. */
const outlineOf = ({commands}: Path) => {
  let from = [0, 0]
  const draw = (letter: string, ...numbers: number[]) => {
    from = numbers.slice(-2)
    return letter + numbers.map((number) => number.toFixed(2)).join(' ')
  }
  return commands
    .map((step) => {
      if (step.type === 'Z') return 'Z'
      if (step.type !== 'Q') return draw(step.type === 'M' ? 'M' : 'L', step.x, step.y)
      const towards = (x: number, y: number) => [x + (2 * (step.x1 - x)) / 3, y + (2 * (step.y1 - y)) / 3]
      return draw('C', ...towards(from[0], from[1]), ...towards(step.x, step.y), step.x, step.y)
    })
    .join('')
}

/** A line of capitals, 20 high, from its upper left corner. `instead` draws a letter's place in another way. */
export const lettering = (
  text: string,
  {fill = ink, instead = {} as Record<string, Piece>} = {},
): {piece: Piece; width: number} => {
  let x = 0
  const pieces = face.stringToGlyphs(text).map((glyph, i) => {
    const width = ((glyph.advanceWidth ?? 0) * size) / face.unitsPerEm
    const outline = outlineOf(glyph.getPath(x, CAPITAL, size))
    const other = instead[text[i]]
    const piece = other
      ? at(x + width / 2, CAPITAL / 2, other)
      : outline && `<path d="${outline}" fill="${fill}"/>`
    x += width
    return piece
  })
  return {piece: join(...pieces), width: x}
}
