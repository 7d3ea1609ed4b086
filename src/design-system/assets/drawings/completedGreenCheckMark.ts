/*
 * Draws a white tick on a green disc that fills the 16-unit box.
 */
import {drawing} from '../drawing'

export default drawing(16, 16, '0 0 16 16', [
  ["M8 0a7.99 7.99 0 1 0 0 16A7.99 7.99 0 1 0 8 0","#00a943"],
  ["M4.5 8.3 7 10.8l4.5-5.2",0,"#fff",2],
])
