/*
 * Draws two overlapping sheets; the rear one is traced only where it shows.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M9 8h9q2 0 2 2v9q0 2-2 2H9q-2 0-2-2v-9q0-2 2-2m-5 8V5q0-2 2-2h9",0,"currentColor",2],
])
