/*
 * Draws an envelope, open at the lower right, with a circling arrow in the gap.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M17.5 30H8q-4 0-4-4V11q0-4 4-4h23q4 0 4 4v3.5M4.5 9l15 12 15-12",0,"currentColor",2],
  ["M36 29.5a6.99 6.99 0 1 1-3-5.8m.8-4.7v5.3h-5.3",0,"currentColor",2],
])
