import type {Page} from '@playwright/test'

/** Tells the application that people look at it, or no longer do. */
export const show = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((visibilityState) => {
    Object.defineProperty(document, 'visibilityState', {value: visibilityState, configurable: true})
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

export const leaveAndReturn = async (page: Page) => {
  await show(page, 'hidden')
  await show(page, 'visible')
}
