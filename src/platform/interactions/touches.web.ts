import {beginInteraction} from './queue'
import {ignoreStrayTaps} from './strayTaps.web'
import type {TouchReporters} from './types'

const pressed = new Map<number, () => void>()

/** After a press of the right button the page may never hear of its end. */
function begin({pointerId, button}: PointerEvent): void {
  if (button === 0 && !pressed.has(pointerId)) pressed.set(pointerId, beginInteraction())
}

function end({pointerId}: PointerEvent): void {
  pressed.get(pointerId)?.()
  pressed.delete(pointerId)
}

function endAll(): void {
  pressed.forEach((endTouch) => endTouch())
  pressed.clear()
}

/** The window sees a touch end even when the touched view has gone meanwhile. */
if (typeof window !== 'undefined') {
  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('pointerup', end, true)
  window.addEventListener('pointercancel', end, true)
  window.addEventListener('blur', endAll)
  ignoreStrayTaps()
}

export const touchReporters: TouchReporters = {}
