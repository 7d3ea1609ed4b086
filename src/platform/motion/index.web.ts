/*
 * Reads the browser's reduced-motion setting live, so its answer is there from the start.
 */
import type {Motion} from './types'

const wish = matchMedia('(prefers-reduced-motion: reduce)')

export const motion: Motion = {
  isReduced: () => wish.matches,
  subscribe(listener) {
    wish.addEventListener('change', listener)
    return () => wish.removeEventListener('change', listener)
  },
}
