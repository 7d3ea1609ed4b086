import type {View} from 'react-native'

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]'

/** Focuses the first control inside the view, or the view itself. */
export const moveFocusInto = (view: View | null) => {
  const element = view as unknown as HTMLElement | null
  const target = element?.querySelector<HTMLElement>(FOCUSABLE) ?? element
  target?.focus()
}

/** Moves the focus only when the element that held it has gone. */
export const recoverFocus = (view: View | null) => {
  if (document.activeElement === document.body) moveFocusInto(view)
}

/** Windows lie outside the root, and are dialogs only once they are open. */
const SCREENS = '#root'

let lastOnScreen: HTMLElement | undefined

if (typeof document !== 'undefined')
  document.addEventListener('focusin', ({target}) => {
    if (target instanceof HTMLElement && target.closest(SCREENS)) lastOnScreen = target
  })

/** A button that was disabled while its modals were open has lost the focus: it goes back there, not to the top. */
export const returnFocus = () => {
  if (document.activeElement === document.body && lastOnScreen?.matches('button'))
    lastOnScreen.focus({preventScroll: true})
}

/** Nothing inside an inert view is pressed, by touch or by key. */
export const setInert = (view: View | null, isInert: boolean) => {
  const element = view as unknown as HTMLElement | null
  if (element) element.inert = isInert
}
