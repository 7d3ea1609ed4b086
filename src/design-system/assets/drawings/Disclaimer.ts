/*
 * Draws a letter i in a ring: the stem is a stroke, the dot a filled circle of radius 1.1.
 */
import {drawing} from '../drawing'

export default drawing(16, 16, '0 0 16 16', [
  ["M8 1.2a6.79 6.79 0 1 0 0 13.6A6.79 6.79 0 1 0 8 1.2",0,"currentColor",1.5],
  ["M8 7.5v3.8",0,"currentColor",1.8],
  ["M8 3.6a1.09 1.09 0 1 0 0 2.2 1.09 1.09 0 1 0 0-2.2","currentColor"],
])
