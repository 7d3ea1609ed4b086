/*
 * Draws a clock: a yellow disc with two black hands meeting at its centre.
 */
import {drawing} from '../drawing'

export default drawing(50, 50, '0 0 120 120', [
  ["M60 10a49.99 49.99 0 1 0 0 100 49.99 49.99 0 1 0 0-100","#feda4a","#000",5],
  ["M60 30v30l19 14",0,"#000",7],
])
