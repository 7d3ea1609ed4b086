import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M19 31H8q-4 0-4-4V11q0-4 4-4h23q4 0 4 4v6M4.5 9l15 12 15-12",0,"currentColor",2],
  ["M36 29a7.5 7.5 0 1 1-2.5-5.5m1-4.5v5h-5",0,"currentColor",2],
])
