/*
 * Draws a payment card left open at the lower right, where a ring centred at 29, 29 and eight
 * short strokes make a gear.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M17 31H8q-4 0-4-4V12q0-4 4-4h24q4 0 4 4v4M4 15h32M9 24h5",0,"currentColor",2],
  ["M29 24.4a4.59 4.59 0 1 0 0 9.2 4.59 4.59 0 1 0 0-9.2",0,"currentColor",2.6],
  ["M35.2 29h1.4m-3.2 4.4 1 1m-5.4.8v1.4m-4.4-3.2-1 1m-.8-5.4h-1.4m3.2-4.4-1-1m5.4-.8v-1.4m4.4 3.2 1-1",0,"currentColor",2.8],
])
