/*
 * Draws an almond-shaped eye outline with a solid pupil centred at 12, 12.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M2 12q4-7 10-7t10 7q-4 7-10 7T2 12",0,"currentColor",2],
  ["M12 8.8a3.19 3.19 0 1 0 0 6.4 3.19 3.19 0 1 0 0-6.4","currentColor"],
])
