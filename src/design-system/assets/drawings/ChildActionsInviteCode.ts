/*
 * Draws a rounded box holding three asterisks, centred at x 11, 20 and 29 on one line.
 */
import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M8 10h24q4 0 4 4v12q0 4-4 4H8q-4 0-4-4V14q0-4 4-4",0,"currentColor",2],
  ["M11 16v8m-3.5-6 7 4m0-4-7 4M20 16v8m-3.5-6 7 4m0-4-7 4M29 16v8m-3.5-6 7 4m0-4-7 4",0,"currentColor",1.8],
])
