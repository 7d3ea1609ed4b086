/*
 * Draws a cross from 15.5 to 32.5 in a 48-unit box, with a 3.5 stroke.
 */
import {drawing} from '../drawing'

export default drawing(48, 48, '0 0 48 48', [
  ["m15.5 15.5 17 17m0-17-17 17",0,"currentColor",3.5],
])
