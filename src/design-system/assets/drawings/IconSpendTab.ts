/*
 * Draws a shopping bag with a looped handle and a solid half-round below it.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M4.5 8h15l1 11q0 2-2 2h-13q-2 0-2-2Zm4 3V6.5Q8.5 3 12 3t3.5 3.5V11",0,"currentColor",2],
  ["M8 13.5h8q0 4.5-4 4.5t-4-4.5","currentColor"],
])
