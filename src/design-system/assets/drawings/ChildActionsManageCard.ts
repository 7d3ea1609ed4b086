import {drawing} from '../drawing'

export default drawing(40, 40, '0 0 40 40', [
  ["M8 8h24q4 0 4 4v6M18 31H8q-4 0-4-4V12q0-4 4-4m-4 7h32M9 24h6m14-3v3m0 10v3m-8-8h3m10 0h3m-13.7-5.7 2.2 2.2m7 7 2.2 2.2m0-11.4-2.2 2.2m-7 7-2.2 2.2M29 24a5 5 0 1 1 0 10 5 5 0 1 1 0-10",0,"currentColor",2],
])
