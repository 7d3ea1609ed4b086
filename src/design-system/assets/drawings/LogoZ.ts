/*
 * Draws a yellow Z; the darker diagonal comes second and the black outline last, so that it covers
 * both edges.
 */
import {drawing} from '../drawing'

export default drawing(50, 50, '0 0 120 120', [
  ["M10 10h100v30L62.5 80H110v30H10V80l47.5-40H10Z","#feda4a"],
  ["M57.5 40H110L62.5 80H10Z","#f2b90f"],
  ["M10 10h100v30L62.5 80H110v30H10V80l47.5-40H10Z",0,"#000",5.5],
])
