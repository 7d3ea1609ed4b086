/*
 * Draws a clipboard with two rows, each a tick followed by a short line.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M13 7h-3q-3 0-3 3v23q0 3 3 3h20q3 0 3-3V10q0-3-3-3h-3M13 4h14v6.5H13Z",0,"currentColor",2],
  ["m12.5 18 2 2 3.5-4m-5.5 12 2 2 3.5-4m4-7.5h6m-6 10h6",0,"currentColor",2],
])
