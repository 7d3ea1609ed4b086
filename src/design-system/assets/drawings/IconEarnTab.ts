/*
 * Draws a clipboard with a tick; its clip is solid, the rest outline.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M8 4.5H6q-2 0-2 2v13q0 2 2 2h12q2 0 2-2v-13q0-2-2-2h-2m-8 9 3 3 5-6",0,"currentColor",2],
  ["M8 2.5h8V7H8Z","currentColor"],
])
