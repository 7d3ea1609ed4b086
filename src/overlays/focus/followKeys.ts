import {runAfterInteractions} from '@/platform/interactions'
import {FOCUSABLE, isShown} from './elements'

/** The library presses them with Enter alone, and the space bar would scroll the page. */
const CHOICES = '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"], [role="menuitem"]'

/** Without an address neither the library nor the browser opens them. */
const LINKS = '[role="link"]:not([href])'

const GROUPS = '[role="radiogroup"], [role="tablist"], [role="menu"]'
const PARTS = '[role="radio"], [role="tab"], [role="menuitem"]'
const STEPS: Partial<Record<string, number>> = {ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1}

/** A new page or window takes the focus itself, a moment after everything has stopped moving. */
const ITS_OWN_TURN = 100

/** The control that was pressed last, if by a key, and those behind it. */
let pressed: HTMLElement[] = []

const press = (event: KeyboardEvent) => {
  const {key, target, repeat} = event
  pressed = []
  if ((key !== 'Enter' && key !== ' ') || !(target instanceof HTMLElement) || !target.matches(FOCUSABLE))
    return
  // On a phone a field that is left closes the keyboard.
  if (!matchMedia('(pointer: coarse)').matches) {
    const all = [...document.querySelectorAll<HTMLElement>(FOCUSABLE)]
    pressed = all.slice(all.indexOf(target))
  }
  if (target.matches(key === ' ' ? CHOICES : LINKS)) {
    event.preventDefault()
    if (!repeat) target.click()
  }
}

const isFree = (element: HTMLElement) => isShown(element) && !element.matches(':disabled')

/** Arrow keys go round in a group, as its role promises. A radio button is chosen on the way. */
const step = (event: KeyboardEvent) => {
  const {key, target, altKey, ctrlKey, metaKey} = event
  const way = STEPS[key]
  if (!way || altKey || ctrlKey || metaKey || !(target instanceof HTMLElement) || !target.matches(PARTS))
    return
  const parts = [...(target.closest(GROUPS)?.querySelectorAll<HTMLElement>(PARTS) ?? [])].filter(isFree)
  const next = parts.at((parts.indexOf(target) + way) % parts.length)
  if (!next) return
  event.preventDefault()
  next.focus()
  if (next.matches('[role="radio"]:not([aria-checked="true"])')) next.click()
}

/** Nothing happens there when somebody presses once too often. */
const FIELDS = 'input, textarea'

/**
 * Whoever works with keys sees where they are: a field that Enter has left gets the focus back, and a suggestion that
 * has gone with its list hands it on to the next field.
 */
const keepFocus = ({relatedTarget}: FocusEvent) => {
  if (relatedTarget || pressed.length === 0) return
  const [last, ...behind] = pressed
  const isLost = () => pressed[0] === last && document.activeElement === document.body
  setTimeout(() => {
    if (isLost() && isFree(last)) last.focus()
  })
  runAfterInteractions(() =>
    setTimeout(() => {
      const next = behind.find(isFree)
      if (isLost() && !last.isConnected && next?.matches(FIELDS)) next.focus()
    }, ITS_OWN_TURN),
  )
}

/** Browsers leave a control where it is when its edge can be seen. */
const bringIntoView = ({key, target}: KeyboardEvent) => {
  if (key === 'Tab' && target instanceof HTMLElement)
    target.scrollIntoView({block: 'nearest', inline: 'nearest'})
}

export const followKeys = () => {
  document.addEventListener('keydown', press, true)
  document.addEventListener('keydown', step)
  document.addEventListener('focusout', keepFocus)
  document.addEventListener('keyup', bringIntoView)
}
