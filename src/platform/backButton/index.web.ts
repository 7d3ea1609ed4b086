import type {BackButton} from './types'

const handlers: {handle: () => boolean}[] = []

/** True when somebody has handled it. */
export const pressBackButton = () => [...handlers].reverse().some(({handle}) => handle())

function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return
  if (pressBackButton()) event.preventDefault()
}

export const backButton: BackButton = {
  subscribe(handle) {
    const entry = {handle}
    if (handlers.length === 0) window.addEventListener('keydown', press)
    handlers.push(entry)
    return () => {
      const place = handlers.indexOf(entry)
      if (place < 0) return
      handlers.splice(place, 1)
      if (handlers.length === 0) window.removeEventListener('keydown', press)
    }
  },
}
