/*
 * Draws a lowered eyelid as one curve with three lashes beneath it.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M2 9q4 6.5 10 6.5T22 9m-10 6.5V19m-6.3-5.5-2.2 3m14.8-3 2.2 3",0,"currentColor",2],
])
