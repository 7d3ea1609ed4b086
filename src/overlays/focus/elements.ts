/** What a key can reach. */
export const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]'

export const isShown = (element: Element) =>
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible' &&
  !element.closest('[aria-hidden="true"], [inert]')
