/*
 * Draws three filled dots stacked at x 12, centred at y 5, 12 and 19.
 */
import {drawing} from '../drawing'

export default drawing(24, 24, '0 0 24 24', [
  ["M12 2.8a2.19 2.19 0 1 0 0 4.4 2.19 2.19 0 1 0 0-4.4m0 7a2.19 2.19 0 1 0 0 4.4 2.19 2.19 0 1 0 0-4.4m0 7a2.19 2.19 0 1 0 0 4.4 2.19 2.19 0 1 0 0-4.4","currentColor"],
])
