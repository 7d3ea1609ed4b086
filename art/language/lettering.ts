import {at, join, path, type Piece} from './canvas'
import {ink} from './palette'

/** Capitals drawn as one round line, 20 high: their width and their path. */
const letters: Record<string, [number, string]> = {
  A: [16, 'M0 20L8 0L16 20M3.500 13H12.500'],
  B: [13, 'M0 0H7.500A5 5 0 0 1 7.500 10H0M7.500 10H8A5 5 0 0 1 8 20H0V0'],
  C: [15, 'M15 4Q12.500 0 8.500 0Q0 0 0 10T8.500 20Q12.500 20 15 16'],
  D: [15, 'M0 0H5Q15 0 15 10T5 20H0Z'],
  E: [12, 'M12 0H0V20H12M0 10H10'],
  F: [12, 'M12 0H0V20M0 10H10'],
  G: [16, 'M15 4Q12.500 0 8.500 0Q0 0 0 10T8.500 20Q16 20 16 11H10'],
  H: [14, 'M0 0V20M14 0V20M0 10H14'],
  I: [0, 'M0 0V20'],
  K: [13, 'M0 0V20M13 0L0 12M5 8.500L13 20'],
  L: [11, 'M0 0V20H11'],
  M: [18, 'M0 20V0L9 12L18 0V20'],
  N: [14, 'M0 20V0L14 20V0'],
  O: [17, 'M8.500 0Q17 0 17 10T8.500 20T0 10T8.500 0Z'],
  R: [13, 'M0 20V0H7.500A5.500 5.500 0 0 1 7.500 11H0M7 11L13 20'],
  S: [13, 'M12.500 4Q11 0 6.500 0Q0.500 0 0.500 5T6.500 10T13 15T6.500 20Q1.500 20 0 16'],
  T: [14, 'M0 0H14M7 0V20'],
  V: [16, 'M0 0L8 20L16 0'],
  Y: [14, 'M0 0L7 10.500L14 0M7 10.500V20'],
  ' ': [4, ''],
}

const GAP = 8.5

/** A line of capitals from its upper left corner. `instead` draws a letter's place in another way. */
export const lettering = (
  text: string,
  {fill = ink, weight = 5.5, instead = {} as Record<string, Piece>} = {},
): {piece: Piece; width: number} => {
  let x = 0
  const pieces = [...text].map((letter) => {
    const [width, d] = letters[letter]
    const piece = at(x, 0, instead[letter] ?? (d && path(d, {stroke: fill, width: weight})))
    x += width + GAP
    return piece
  })
  return {piece: join(...pieces), width: x - GAP}
}
