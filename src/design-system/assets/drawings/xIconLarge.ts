import {drawing} from '../drawing'

export default drawing(48, 48, '0 0 48 48', [
  ["m14 14 20 20m0-20L14 34",0,"currentColor",3.5],
])
