/*
 * Draws a white paper plane with a black outline and one fold line.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["m2.5 11.5 19-9-6 18.5-5-7Z","#fff","#000",1.5],
  ["m10.5 14 11-11.5",0,"#000",1.5],
])
