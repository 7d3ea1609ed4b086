/*
 * Draws a white disc with a grey ring whose outer edge, 6.75 from the centre, stays inside the
 * box.
 */
import {drawing} from '../drawing'

export default drawing(14, 14, '0 0 14 14', [
  ["M7 1a5.99 5.99 0 1 0 0 12A5.99 5.99 0 1 0 7 1","#fff","#b4b4b4",1.5],
])
