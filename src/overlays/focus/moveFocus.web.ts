import type {View} from 'react-native'
import {runAfterInteractions} from '@/platform/interactions'
import {FOCUSABLE, HEADING, idOf, isShown, TEXTS} from './elements'
import {leaveFadingWindows} from './fadingWindows'
import {followKeys} from './followKeys'
import {nameDialogs} from './nameDialogs'

/** Focuses the first control inside the view, or the view itself. */
export const moveFocusInto = (view: View | null) => {
  const element = view as unknown as HTMLElement | null
  const target = element?.querySelector<HTMLElement>(FOCUSABLE) ?? element
  target?.focus({preventScroll: true})
  // Nothing moves under a finger, but whoever works with keys has to see where the focus is.
  if (target?.matches(':focus-visible')) target.scrollIntoView({block: 'nearest'})
}

const hasFocus = () => {
  const {activeElement, body} = document
  return !!activeElement && activeElement !== body && isShown(activeElement)
}

/** Moves the focus only when the element that held it has gone, or has been covered. */
export const recoverFocus = (view: View | null) => {
  if (!hasFocus()) moveFocusInto(view)
}

/** Windows lie outside the root, and are dialogs only once they are open. */
const SCREENS = '#root'

/** They stay when the page changes, and so say nothing about it. */
const TABS = '[role="tablist"]'

/** Tells where people are when nothing else on the page does. */
const CHOSEN_TAB = '[role="tab"][aria-selected="true"]'

/** Nobody wants that who only comes back. */
const opensKeyboard = (element: HTMLElement) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

/** What lies over all screens. */
let cover: View | null = null
/** Leads to the page that came beneath it. */
let followLater: (() => void) | undefined

/** What had the focus on the screens that are still there, the latest first. */
let trail: HTMLElement[] = []

if (typeof document !== 'undefined') {
  document.addEventListener('focusin', ({target}) => {
    if (cover) return
    if (target instanceof HTMLElement && target.closest(SCREENS) && !target.closest(TABS))
      trail = [target, ...trail.filter((element) => element !== target && element.isConnected)]
  })
  followKeys()
  leaveFadingWindows()
  nameDialogs()
}

/** At most the way back stands before the title of a page. Any later heading belongs to a part of it. */
const firstHeading = (elements: HTMLElement[]) =>
  elements.slice(0, 2).find((element) => element.matches(HEADING))

const headingsOf = (screens: Element, page: Element) => {
  const shown = (root: Element) =>
    [...root.querySelectorAll<HTMLElement>(`${HEADING}, ${FOCUSABLE}`)].filter(isShown)
  const all = shown(screens)
  const title = firstHeading(all)
  const below = page === screens && title ? all.slice(all.indexOf(title) + 1) : shown(page)
  return {title, own: firstHeading(below)}
}

/** What the last page was called. */
let lastTitle: string | null | undefined

const firstText = (page: Element) => [...page.querySelectorAll(TEXTS)].find(isShown)

const textBelow = (heading: Element) => {
  const text = heading.nextElementSibling
  return text?.matches(TEXTS) && !text.matches(HEADING) ? text : undefined
}

/** What is read with a heading: its text. A bare title has that of the page's own heading, or the page's first words. */
const beginningOf = (heading: Element, own?: Element, page?: Element | null) => {
  const text = textBelow(heading)
  if (text || heading === own) return [text]
  if (own) return textBelow(own) ? [own, textBelow(own)] : []
  return page ? [firstText(page)] : []
}

const focusHeading = (heading: HTMLElement, beginning: (Element | undefined)[]) => {
  heading.setAttribute('aria-describedby', beginning.flatMap((text) => (text ? idOf(text) : [])).join(' '))
  heading.tabIndex = -1
  heading.style.outline = 'none'
  heading.focus({preventScroll: true})
}

/**
 * The focus that a page took along when it left goes to what was used last on the page that is shown now. On a new one
 * it goes to the title, or to the page's own heading where the title is the same as before, and the beginning of the page
 * is read with it. Fields are left alone: a touch keyboard would open.
 */
export const followPage = (view?: View | null) =>
  void runAfterInteractions(() => {
    if (cover) {
      followLater = () => followPage(view)
      recoverFocus(cover)
      return
    }
    const screens = document.querySelector(SCREENS)
    if (!screens) return
    const page = (view as unknown as Element | null | undefined) ?? screens
    const {title, own} = headingsOf(screens, page)
    const isNew = title?.textContent !== lastTitle
    lastTitle = title?.textContent
    if (hasFocus()) return
    const used = trail.find((element) => page.contains(element) && isShown(element))
    // A heading may stand over another page by now, and is read with the beginning of that one.
    if (used && !used.matches(`input, textarea, :disabled, ${HEADING}`)) {
      used.focus({preventScroll: true})
      return
    }
    const heading = isNew ? (title ?? own) : (own ?? title)
    if (heading) focusHeading(heading, beginningOf(heading, own, view && page))
    else screens.querySelector<HTMLElement>(CHOSEN_TAB)?.focus({preventScroll: true})
  })

/** The tab that was pressed keeps it, but not what else may have led to another tab. */
export const followTab = () => followPage()

/**
 * A button that was disabled while its modals were open has lost the focus: it goes back there, not to the top. A modal
 * that came with a new page gives it to the page.
 */
export const returnFocus = () => {
  const [last] = trail
  if (!last || !isShown(last)) followPage()
  else if (document.activeElement === document.body && !opensKeyboard(last)) last.focus({preventScroll: true})
}

/** A window of a browser holds the focus by itself. */
export const keepFocusInDialog = () => () => {}

/** What covers everything but an open dialog has the focus until what this returns is called. */
export const keepFocusOnCover = (view: View | null) => {
  cover = view
  recoverFocus(cover)
  return () => {
    cover = null
    const follow = followLater ?? returnFocus
    followLater = undefined
    follow()
  }
}

/** A page has been turned in a part of the screen, or in a dialog, by a button that stays. */
export const followTurn = (page: View | null) => {
  const heading = (page as unknown as Element | null)?.querySelector<HTMLElement>(HEADING)
  if (heading) focusHeading(heading, [textBelow(heading)])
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
