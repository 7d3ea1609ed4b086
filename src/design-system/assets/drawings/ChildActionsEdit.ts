/*
 * Draws a slanted pencil outline, with lines marking off its tip and its end.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["m6 34 2.5-9L27 6.5q2-2 4 0L33.5 9q2 2 0 4L15 31.5Zm17.5-24 6.5 6.5M8.5 25l6.5 6.5",0,"currentColor",2],
])
