import type {Page} from '@playwright/test'

/**
 * Follows every text that can be read, frame by frame. The answer tells which have moved up or down since: whoever
 * reads one loses the line. What comes, goes or is still a placeholder doesn't count.
 */
export const followTexts = async (page: Page) => {
  const moves = await page.evaluateHandle(() => {
    const places = new Map<Element, {text: string | null; top: number}>()
    const moves: string[] = []
    const look = () => {
      for (const element of document.querySelectorAll('[dir=auto]')) {
        const {top, bottom, height} = element.getBoundingClientRect()
        const before = places.get(element)
        places.delete(element)
        if (height === 0 || element.closest('[aria-hidden=true], [inert]')) continue
        const text = element.textContent
        if (bottom > 0 && top < innerHeight) places.set(element, {text, top})
        if (before?.text === text && Math.abs(before.top - top) > 1)
          moves.push(`${text}: ${Math.round(before.top)} to ${Math.round(top)}`)
      }
      requestAnimationFrame(look)
    }
    look()
    return moves
  })
  return () => moves.jsonValue()
}
