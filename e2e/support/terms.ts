import {expect, type Locator, type Page} from '@playwright/test'

/**
 * Reads the bank's terms of the card. Scrolls like somebody who reads on: once more when the page was still sliding
 * in. Only the end opens `accept`.
 */
export const readTerms = async (page: Page, accept: Locator) => {
  const terms = page.frameLocator('iframe[title="Zunto Smart Card Terms & Conditions"]')
  await expect(terms.getByText('1. The agreement')).toBeInViewport()
  await expect(accept).toBeDisabled()
  await expect(async () => {
    await page.mouse.move(180, 300)
    await page.mouse.wheel(0, 20_000)
    await expect(accept).toBeEnabled({timeout: 1000})
  }).toPass()
}
