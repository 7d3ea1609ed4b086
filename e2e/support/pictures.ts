import {expect, type Page} from '@playwright/test'

declare global {
  interface Window {
    tellBlurred: (address: string) => void
  }
}

/** Looks out for pictures that are shown larger than `npm run art` draws them: they are blurred, on phones too. */
export const followPictures = async (page: Page) => {
  const blurred = new Set<string>()
  await page.exposeFunction('tellBlurred', (address: string) => void blurred.add(address))
  await page.addInitScript(() => {
    setInterval(() => {
      for (const picture of document.querySelectorAll<HTMLImageElement>('img[src*="/assets/"]')) {
        const {src, offsetWidth, offsetHeight, naturalWidth, naturalHeight} = picture
        const enlargement = Math.min(offsetWidth / naturalWidth, offsetHeight / naturalHeight)
        if (naturalWidth > 0 && enlargement > 1.05) window.tellBlurred(new URL(src).pathname)
      }
    }, 500)
  })
  return () => expect([...blurred], 'pictures that are shown larger than they are drawn').toEqual([])
}
