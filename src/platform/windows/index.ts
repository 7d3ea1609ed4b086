import {useEffect, useSyncExternalStore} from 'react'
import {Platform} from 'react-native'

/** Longer than any window slides out. */
const LONGEST_SLIDE = 700

let openWindows = 0
const listeners = new Set<() => void>()

const count = (change: 1 | -1) => {
  openWindows += change
  listeners.forEach((listener) => listener())
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const open = () => {
  if (Platform.OS !== 'ios') return () => {}
  count(1)
  return () => void setTimeout(() => count(-1), LONGEST_SLIDE)
}

/**
 * An iPhone ignores a window that is opened beside another one, until that has slid out. A screen's own window
 * (a `Modal`) tells here that it is open, so that the modal slot can wait for its end.
 */
export const useOpenWindow = (isOpen: boolean) => useEffect(() => (isOpen ? open() : undefined), [isOpen])

/** The same for a window of the system's, which answers before it has slid out. */
export const duringWindow = async <Answer>(ask: () => Promise<Answer>) => {
  const close = open()
  try {
    return await ask()
  } finally {
    close()
  }
}

export const useIsWindowOpen = () =>
  useSyncExternalStore(
    subscribe,
    () => openWindows > 0,
    () => false,
  )
