/*
 * Draws a cross from 17 to 31 in a 48-unit box, leaving wide margins.
 */
import {drawing} from '../drawing'

export default drawing(48, 48, '0 0 48 48', [
  ["m17 17 14 14m0-14L17 31",0,"currentColor",3],
])
