import {expect, type Page} from '@playwright/test'
import sharp from 'sharp'
import type {Phone} from '../../sandbox/phones'

/** Texts and buttons that a phone's clock or its bottom bar lies on. */
const findBelowBars = (page: Page, phone: Phone) =>
  page.evaluate(({os, top, bottom}) => {
    // The home indicator is a thin line at the foot of its room.
    const end = innerHeight - (os === 'ios' ? Math.min(bottom, 21) : bottom)
    const found = new Set<string>()
    /** A hidden or covered one can't be seen there. */
    const isSeen = (element: Element, x: number, y: number) =>
      element.contains(document.elementFromPoint(x, y))
    /** What can be scrolled on comes up from there. */
    const goesOn = (element: Element): boolean => {
      const {overflowY} = getComputedStyle(element)
      const isScroller = overflowY === 'auto' || overflowY === 'scroll'
      if (isScroller && element.scrollTop + element.clientHeight < element.scrollHeight - 1) return true
      return !!element.parentElement && goesOn(element.parentElement)
    }
    const check = (element: Element, box: DOMRect, name: string) => {
      const x = Math.min(innerWidth - 1, Math.max(1, (box.left + box.right) / 2))
      // What covers most of the screen, such as the surroundings of a dialog, has nothing to read at its ends.
      if (box.width < 1 || box.bottom <= 0 || box.top >= innerHeight || box.height > innerHeight * 0.7) return
      if (box.top < top - 2 && isSeen(element, x, (Math.max(0, box.top) + Math.min(top, box.bottom)) / 2))
        found.add(`${name} lies under the clock`)
      if (
        box.bottom > end + 2 &&
        !goesOn(element) &&
        isSeen(element, x, (Math.max(end, box.top) + Math.min(innerHeight, box.bottom)) / 2)
      )
        found.add(`${name} lies under the bottom bar`)
    }
    const hidden = 'script, style, noscript, [aria-hidden=true], [inert]'
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (texts.nextNode()) {
      const {parentElement: element, textContent} = texts.currentNode
      if (!element || !textContent?.trim() || element.closest(hidden)) continue
      const range = document.createRange()
      range.selectNodeContents(texts.currentNode)
      check(element, range.getBoundingClientRect(), `"${textContent.slice(0, 40)}"`)
    }
    for (const control of document.querySelectorAll(
      '[role=button], [role=radio], [role=tab], [role=link], input',
    ))
      // One with words may be larger than they are, and reach below a bar.
      if (!control.textContent && !control.closest(hidden))
        check(control, control.getBoundingClientRect(), `the button "${control.getAttribute('aria-label')}"`)
    return [...found]
  }, phone)

/** How much one colour stands out from another: from 1, not at all, to 21. */
const contrast = (...colours: number[][]) => {
  const [dark, light] = colours
    .map((colour) => {
      const [red, green, blue] = colour.map((part) => (part / 255) ** 2.2)
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue
    })
    .sort((one, other) => one - other)
  return (light + 0.05) / (dark + 0.05)
}

/** Looks at the screen's left edge, where neither the clock nor a picture is. */
const findClockFaults = async (page: Page, {os, top}: Phone) => {
  const picture = await page.screenshot({clip: {x: 0, y: 0, width: 1, height: top + 8}})
  const {data, info} = await sharp(picture).removeAlpha().raw().toBuffer({resolveWithObject: true})
  const colourAt = (y: number) => [...data.subarray(y * info.channels, y * info.channels + 3)]
  const [behind, below] = [colourAt(2), colourAt(top + 6)]
  const found: string[] = []
  if (behind.some((part, index) => Math.abs(part - below[index]) > 8))
    found.push(`behind the clock it is rgb(${behind}), below it rgb(${below})`)
  const clock = await page.evaluate(() => document.documentElement.dataset.clock ?? 'dark')
  const isHidden = os === 'ios' && clock.includes('hidden')
  if (!isHidden && contrast(clock.includes('light') ? [255, 255, 255] : [0, 0, 0], behind) < 3)
    found.push(`the ${clock} clock can't be read on rgb(${behind})`)
  return found
}

/** Controls that take touches within the edges of one beside them. */
const findOverreaching = (page: Page) =>
  page.evaluate(() => {
    const controls = '[role=button], [role=link], [role=checkbox], [role=radio], [role=switch], input'
    const nameOf = (element: Element) => element.getAttribute('aria-label') ?? element.textContent
    const holds = ({left, right, top, bottom}: DOMRect, x: number, y: number) =>
      x > left - 1 && x < right + 1 && y > top - 1 && y < bottom + 1
    const found = new Set<string>()
    for (const control of document.querySelectorAll(controls)) {
      const box = control.getBoundingClientRect()
      const middle = {x: (box.left + box.right) / 2, y: (box.top + box.bottom) / 2}
      for (const {x, y} of [
        {...middle, x: box.left + 2},
        {...middle, x: box.right - 2},
        {...middle, y: box.top + 2},
        {...middle, y: box.bottom - 2},
      ]) {
        const layers = document.elementsFromPoint(x, y)
        const other = layers[0]?.closest(controls)
        if (!other || other.contains(control) || control.contains(other)) continue
        const isCovered = !control.contains(layers.find((layer) => !other.contains(layer)) ?? null)
        const place = other.getBoundingClientRect()
        const standsUpon = holds(box, (place.left + place.right) / 2, (place.top + place.bottom) / 2)
        if (!isCovered && !standsUpon && !holds(place, x, y))
          found.add(`"${nameOf(other)}" reaches into "${nameOf(control)}"`)
      }
    }
    return [...found]
  })

/**
 * Nothing that people read or press lies under a phone's own bars, the page goes on behind a clock that can be read, and
 * what is pressed is what the finger lies on.
 */
export const findFaults = async (page: Page, phone: Phone) => [
  ...(await findBelowBars(page, phone)),
  ...(await findOverreaching(page)),
  ...(await findClockFaults(page, phone)),
]

export const expectRoomForBars = (page: Page, phone: Phone) =>
  expect.poll(() => findFaults(page, phone), 'what is covered, or pressed by mistake').toEqual([])
