import {HEADING, idOf, TEXTS} from './elements'

/** What has a name of its own. */
const CONTROLS = 'a, button, [role="button"], [role="link"]'

/**
 * A dialog without a label is called by its title, and described by what follows that: a screen reader then says both
 * when the focus comes in, or another content takes it over.
 */
const nameDialog = ({target}: FocusEvent) => {
  const dialog = (target as Element).closest('[aria-modal="true"]:not([aria-label])')
  if (!dialog) return
  const texts = [...dialog.querySelectorAll(TEXTS)].filter(
    (text) => text.textContent?.trim() && !text.closest(CONTROLS),
  )
  const title = texts.find((text) => text.matches(HEADING)) ?? texts[0]
  const question = texts
    .slice(texts.indexOf(title) + 1)
    .find((text) => !text.matches(HEADING) && !text.closest('[aria-hidden="true"]'))
  const refer = (attribute: string, element?: Element) =>
    element ? dialog.setAttribute(attribute, idOf(element)) : dialog.removeAttribute(attribute)
  refer('aria-labelledby', title)
  refer('aria-describedby', question)
}

export const nameDialogs = () => document.addEventListener('focusin', nameDialog)
