/*
 * Keeps one subscription to screenshot events for the whole module and starts and stops the
 * platform's listening along with it.
 */
import {feedbackReporter, type ScreenshotEvent} from '@/platform/feedbackReporter'

let source: {remove: () => void} | undefined

/** At most one handler hears of screenshots. */
export const ScreenShot = {
  startListener: (handler?: (event: ScreenshotEvent) => void) => {
    // Without this, the former handler would still hear each screenshot.
    source?.remove()
    source = feedbackReporter.addListener('ScreenshotTaken', (event) => handler?.(event))
    void feedbackReporter.startListener()
    return source
  },
  stopListener: () => {
    source?.remove()
    void feedbackReporter.stopListener()
  },
}
