/*
 * Draws an open chevron whose point lies at 12, 15.5, in the current colour.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["m6 9.5 6 6 6-6",0,"currentColor",2.5],
])
