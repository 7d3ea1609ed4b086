/*
 * Draws a wallet in outline, with a solid clasp reaching just past its right edge.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M3 7.5V18q0 2.5 2.5 2.5h13q2.5 0 2.5-2.5v-7.5Q21 8 18.5 8H5Q3 8 3 6t2-2h12.5v4",0,"currentColor",2],
  ["M21.5 12H16q-2 0-2 2.25t2 2.25h5.5Z","currentColor"],
])
