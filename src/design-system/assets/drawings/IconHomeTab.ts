/*
 * Draws a house in outline with a solid, round-topped door.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M3.5 11 12 3.5l8.5 7.5m-15-1.5v11h13v-11",0,"currentColor",2],
  ["M9.5 21v-6q0-2 2.5-2t2.5 2v6Z","currentColor"],
])
