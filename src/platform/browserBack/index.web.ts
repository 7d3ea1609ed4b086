import {pressBackButton} from '../backButton/index.web'
import type {HoldBrowserBack} from './types'

const HELD = 'zunto:held'

/** The application stands on the second of two entries, so that going back to the first one is heard. */
const hold = () => {
  if (window.history.state !== HELD) window.history.pushState(HELD, '')
}

export const holdBrowserBack: HoldBrowserBack = (leaveScreen) => {
  const back = () => {
    if (window.history.state === HELD) return
    if (pressBackButton() || leaveScreen()) hold()
    else window.history.back()
  }
  hold()
  window.addEventListener('popstate', back)
  return () => window.removeEventListener('popstate', back)
}
