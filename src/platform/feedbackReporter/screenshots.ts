import {drawPage} from './drawPage'
import type {ScreenshotEvent} from './types'

type Listener = (event: ScreenshotEvent) => void
const listeners = new Set<Listener>()

export const onScreenshot = (listener: Listener) => {
  listeners.add(listener)
  return {remove: () => void listeners.delete(listener)}
}

let isDrawing = false

/** No browser tells a page of its screenshots, so the page draws its own. */
export const takeScreenshot = async () => {
  if (isDrawing) return
  isDrawing = true
  try {
    const uri = await drawPage()
    listeners.forEach((listener) => listener({code: 200, uri}))
  } finally {
    isDrawing = false
  }
}

/** The one key that everybody knows for it; it tells only that it came up again. */
const takeByKey = ({key}: KeyboardEvent) => {
  if (key === 'PrintScreen') void takeScreenshot()
}

export const watchKey = () => addEventListener('keyup', takeByKey)
export const leaveKey = () => removeEventListener('keyup', takeByKey)
