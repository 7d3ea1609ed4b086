/*
 * Draws a head and shoulders as one path, so both share fill and outline.
 */
import {drawing} from '../drawing'

export default drawing(50, 50, '0 0 120 120', [
  ["M60 13a22.99 22.99 0 1 0 0 46 22.99 22.99 0 1 0 0-46m-44 95q2-40 44-40t44 40Z","#13d1fb","#000",5],
])
