import type {BackButton} from './types'

const handlers: {handle: () => boolean}[] = []

/** True when somebody has handled it. */
export const pressBackButton = () => [...handlers].reverse().some(({handle}) => handle())

function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return
  // A key that is held down goes back once.
  if (event.repeat || pressBackButton()) event.preventDefault()
}

const FIELDS_OF_WINDOWS = '[aria-modal="true"] :is(input, textarea)'

/** The library's fields let no key out. From one in a window the key closes that window all the same. */
function pressInField(event: KeyboardEvent): void {
  if (event.target instanceof Element && event.target.matches(FIELDS_OF_WINDOWS)) press(event)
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
