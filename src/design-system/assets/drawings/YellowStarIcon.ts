/*
 * Draws a five-pointed yellow star, mirrored about x 60, with a black outline.
 */
import {drawing} from '../drawing'

export default drawing(50, 50, '0 0 120 120', [
  ["m60 9 15.6 33.8L112 48 86 74l5.2 36.4L60 92.2l-31.2 18.2L34 74 8 48l36.4-5.2Z","#feda4a","#000",5.72],
])
