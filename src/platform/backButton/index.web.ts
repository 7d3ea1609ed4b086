import type {BackButton} from './types'

const handlers: {handle: () => boolean}[] = []

/** True when somebody has handled it. */
export const pressBackButton = () => [...handlers].reverse().some(({handle}) => handle())

function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return
  // A key that is held down goes back once.
  if (event.repeat || pressBackButton()) event.preventDefault()
}

/**
 * The library's fields let no key out. While a window is open the key closes it all the same: from a field in it, and
 * from one below it that still has the focus.
 */
function pressInField(event: KeyboardEvent): void {
  const isField = event.target instanceof Element && event.target.matches('input, textarea')
  if (isField && document.querySelector('[aria-modal="true"]')) press(event)
}

export const backButton: BackButton = {
  subscribe(handle) {
    const entry = {handle}
    if (handlers.length === 0) {
      window.addEventListener('keydown', press)
      window.addEventListener('keydown', pressInField, true)
    }
    handlers.push(entry)
    return () => {
      const place = handlers.indexOf(entry)
      if (place < 0) return
      handlers.splice(place, 1)
      if (handlers.length > 0) return
      window.removeEventListener('keydown', press)
      window.removeEventListener('keydown', pressInField, true)
    }
  },
}
