import {beginInteraction} from './queue'
import type {TouchReporters} from './types'

const pressed = new Map<number, () => void>()

function begin({pointerId}: PointerEvent): void {
  if (!pressed.has(pointerId)) pressed.set(pointerId, beginInteraction())
}

function end({pointerId}: PointerEvent): void {
  pressed.get(pointerId)?.()
  pressed.delete(pointerId)
}

/** The window sees a touch end even when the touched view has gone meanwhile. */
if (typeof window !== 'undefined') {
  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('pointerup', end, true)
  window.addEventListener('pointercancel', end, true)
}

export const touchReporters: TouchReporters = {}
