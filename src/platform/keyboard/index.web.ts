/*
 * Infers the keyboard from how much of the window the visual viewport leaves uncovered.
 */
import type {Keyboard} from './types'

export type {Keyboard} from './types'

/** The address bar that comes and goes takes less than this. */
const SMALLEST_KEYBOARD = 150

export const keyboard: Keyboard = {
  subscribe(listener) {
    const viewport = window.visualViewport
    if (!viewport) return () => {}
    let isVisible = false
    const measure = () => {
      // The scale undoes pinch zoom: 800 - 400 * 2 covers nothing, while 800 - 500 * 1 means a
      // keyboard of 300.
      const covered = window.innerHeight - viewport.height * viewport.scale
      // Only a change between shown and hidden is told, not each new height.
      if (covered > SMALLEST_KEYBOARD === isVisible) return
      isVisible = !isVisible
      listener({isVisible, height: isVisible ? covered : 0})
    }
    viewport.addEventListener('resize', measure)
    return () => viewport.removeEventListener('resize', measure)
  },
  dismiss() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
  },
  hasField: () => !!document.activeElement?.matches('input, textarea'),
}
