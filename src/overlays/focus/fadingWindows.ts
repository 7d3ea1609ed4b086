import {isShown} from './elements'

const WINDOWS = '[aria-modal="true"]'

const isInWindow = (target: EventTarget | null) => target instanceof Element && !!target.closest(WINDOWS)

/** The library lets presses through a window from the moment it fades out. */
const fades = (window: Element) => getComputedStyle(window).pointerEvents === 'none'

/** What the last window took the focus from, until it has given it back. */
let opener: EventTarget | undefined
/** What somebody went to before that. */
let goal: HTMLElement | undefined

const follow = (event: FocusEvent) => {
  const {target, relatedTarget} = event
  if (!(target instanceof HTMLElement)) return
  const windows = [...document.querySelectorAll(WINDOWS)]
  const isClosing = windows.every(fades)
  if (isClosing && windows.length) event.stopImmediatePropagation()
  if (isInWindow(target)) {
    if (isInWindow(relatedTarget)) return
    opener = relatedTarget ?? document.body
    goal = undefined
  } else if (isClosing && target === opener) {
    opener = undefined
    if (goal && isShown(goal)) goal.focus({preventScroll: true})
  } else if (isClosing) goal = target
}

const press = ({target}: PointerEvent) => {
  if (target === opener) opener = undefined
}

/**
 * The library's windows hold the focus until they have faded out, and then give it back to where it was. Whoever goes on
 * in another field meanwhile would type into the wrong one.
 */
export const leaveFadingWindows = () => {
  document.addEventListener('focus', follow, true)
  document.addEventListener('pointerdown', press, true)
}
