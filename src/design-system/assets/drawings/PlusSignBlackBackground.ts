/*
 * Draws a white plus on a black disc that touches all four sides of its box.
 */
import {drawing} from '../drawing'

export default drawing(35, 35, '0 0 35 35', [
  ["M17.5 0a17.49 17.49 0 1 0 0 35 17.49 17.49 0 1 0 0-35","#000"],
  ["M17.5 10v15M10 17.5h15",0,"#fff",3],
])
