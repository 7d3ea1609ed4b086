import {pressBackButton} from '../backButton/index.web'
import type {HoldBrowserBack} from './types'

const HELD = 'zunto:held'

/**
 * The application stands on the second of two entries, so that going back to the first one is heard. Safari's back
 * button passes over an entry that wasn't made in answer to a touch or a key.
 */
const hold = () => {
  if (window.history.state !== HELD) window.history.pushState(HELD, '')
}

export const holdBrowserBack: HoldBrowserBack = (leaveScreen) => {
  const back = () => {
    if (window.history.state === HELD) return
    if (pressBackButton() || leaveScreen()) window.history.forward()
    else window.history.back()
  }
  window.addEventListener('click', hold, true)
  window.addEventListener('keydown', hold, true)
  window.addEventListener('popstate', back)
  return () => {
    window.removeEventListener('click', hold, true)
    window.removeEventListener('keydown', hold, true)
    window.removeEventListener('popstate', back)
  }
}
