/*
 * Draws a paper plane in outline, its folds added as a second path.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M4 20 36 5l-9 30-8.5-11Z",0,"currentColor",2],
  ["M18.5 24 36 5M18.5 24 17 34l5-5.5",0,"currentColor",2],
])
