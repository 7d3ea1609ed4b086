/*
 * Draws a black tick on an outlined lime disc, halving its 40-unit box to 20.
 */
import {drawing} from '../drawing'

export default drawing(20, 20, '0 0 40 40', [
  ["M20 2a18 18 0 1 0 0 36 18 18 0 1 0 0-36","#cf3","#000",3.15],
  ["m11.9 20.9 5.4 5.4 10.8-11.7",0,"#000",5.4],
])
