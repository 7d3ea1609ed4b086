/*
 * Draws a solid triangle pointing right; the stroke in the same colour enlarges it by 0.75.
 */
import {drawing} from '../drawing'

export default drawing(12, 12, '0 0 12 12', [
  ["M3.5 2 9 6l-5.5 4Z","currentColor","currentColor",1.5],
])
