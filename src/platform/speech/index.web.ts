/*
 * Speaks through one visually hidden live region, which the first call opens and later ones share.
 * A text becomes a paragraph of its own, added after 100 ms and taken out 1000 ms later.
 */
import type {Say} from './types'

const UNSEEN = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
/** A region has to be known before it speaks. */
const UNTIL_KNOWN = 100
const UNTIL_SAID = 1000

let region: HTMLElement | undefined

const openRegion = () => {
  const element = document.createElement('div')
  element.ariaLive = 'polite'
  element.style.cssText = UNSEEN
  return document.body.appendChild(element)
}

export const say: Say = (text) => {
  region ??= openRegion()
  const words = document.createElement('p')
  words.textContent = text
  setTimeout(() => region?.append(words), UNTIL_KNOWN)
  setTimeout(() => words.remove(), UNTIL_KNOWN + UNTIL_SAID)
}
