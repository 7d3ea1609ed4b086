import type {View} from 'react-native'
import {runAfterInteractions} from '@/platform/interactions'
import {FOCUSABLE, isShown} from './elements'
import {followKeys} from './followKeys'
import {nameDialogs} from './nameDialogs'

const HEADING = '[role="heading"]'

/** Focuses the first control inside the view, or the view itself. */
export const moveFocusInto = (view: View | null, _title?: View | null) => {
  const element = view as unknown as HTMLElement | null
  const target = element?.querySelector<HTMLElement>(FOCUSABLE) ?? element
  target?.focus({preventScroll: true})
  // Nothing moves under a finger, but whoever works with keys has to see where the focus is.
  if (target?.matches(':focus-visible')) target.scrollIntoView({block: 'nearest'})
}

/** Moves the focus only when the element that held it has gone. */
export const recoverFocus = (view: View | null, _title?: View | null) => {
  if (document.activeElement === document.body) moveFocusInto(view)
}

/** Windows lie outside the root, and are dialogs only once they are open. */
const SCREENS = '#root'

/** They stay when the page changes, and so say nothing about it. */
const TABS = '[role="tablist"]'

/** What had the focus on the screens that are still there, the latest first. */
let trail: HTMLElement[] = []

if (typeof document !== 'undefined') {
  document.addEventListener('focusin', ({target}) => {
    if (target instanceof HTMLElement && target.closest(SCREENS) && !target.closest(TABS))
      trail = [target, ...trail.filter((element) => element !== target && element.isConnected)]
  })
  followKeys()
  nameDialogs()
}

/** At most the way back stands before the title of a page. Any later heading belongs to a part of it. */
const titleOf = (page: Element) =>
  [...page.querySelectorAll<HTMLElement>(`${HEADING}, ${FOCUSABLE}`)]
    .filter(isShown)
    .slice(0, 2)
    .find((element) => element.matches(HEADING))

/**
 * The focus that a page took along when it left goes to what was used last on the page that is shown now, or to the
 * title of a new one. Fields are left alone: a touch keyboard would open.
 */
export const followPage = (view?: View | null) =>
  void runAfterInteractions(() => {
    const {activeElement, body} = document
    const screens = document.querySelector(SCREENS)
    if (!screens || (activeElement && activeElement !== body && isShown(activeElement))) return
    const page = (view as unknown as Element | null | undefined) ?? screens
    const used = trail.find((element) => page.contains(element) && isShown(element))
    if (used && !used.matches('input, textarea, :disabled')) {
      used.focus({preventScroll: true})
      return
    }
    const title = titleOf(page) ?? titleOf(screens)
    if (!title) return
    title.tabIndex = -1
    title.style.outline = 'none'
    title.focus({preventScroll: true})
  })

/**
 * A button that was disabled while its modals were open has lost the focus: it goes back there, not to the top. A modal
 * that came with a new page gives it to the page.
 */
export const returnFocus = () => {
  const [last] = trail
  if (!last || !isShown(last)) followPage()
  else if (document.activeElement === document.body && !last.matches('input, textarea'))
    last.focus({preventScroll: true})
}

/** Tells when Escape is pressed, or when the focus goes on outside the view. */
export const followFocusOut = (view: View | null, onLeave: () => void) => {
  const element = view as unknown as HTMLElement | null
  const leaveByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return
    event.preventDefault()
    onLeave()
  }
  const leave = ({target}: FocusEvent) => {
    if (!element?.contains(target as Node)) onLeave()
  }
  document.addEventListener('keydown', leaveByKey)
  document.addEventListener('focusin', leave)
  return () => {
    document.removeEventListener('keydown', leaveByKey)
    document.removeEventListener('focusin', leave)
  }
}
