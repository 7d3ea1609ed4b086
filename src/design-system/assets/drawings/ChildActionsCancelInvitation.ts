/*
 * Draws an envelope whose outline stops short at the lower right, leaving room for a cross.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M19 31H8q-4 0-4-4V11q0-4 4-4h23q4 0 4 4v6M4.5 9l15 12 15-12",0,"currentColor",2],
  ["m25 24 9 9m0-9-9 9",0,"currentColor",2.5],
])
