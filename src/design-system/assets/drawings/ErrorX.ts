/*
 * Draws a thick white cross over a red disc with a black outline.
 */
import {drawing} from '../drawing'

export default drawing(120, 120, '0 0 120 120', [
  ["M60 9a51 51 0 1 0 0 102A51 51 0 1 0 60 9","#ff5a4f","#000",4],
  ["m41.8 41.8 36.4 36.4m0-36.4L41.8 78.2",0,"#fff",20.8],
])
