/** What a key can reach. */
export const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]'

export const HEADING = '[role="heading"]'

/** As the library draws them. */
export const TEXTS = '[dir="auto"]'

export const isShown = (element: Element) =>
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible' &&
  !element.closest('[aria-hidden="true"], [inert]')

let lastId = 0

/** For attributes that refer to an element. */
export const idOf = (element: Element) => {
  element.id ||= `said-${(lastId += 1)}`
  return element.id
}
