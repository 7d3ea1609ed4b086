import type {Store} from 'redux'

/** A view of a store that can stand still for its subscribers, while actions go through all the same. */
export const createPausableStore = (store: Store) => {
  const listeners = new Set<() => void>()
  let held: {state: unknown} | undefined
  let end: (() => void) | undefined

  const notify = () => {
    if (!held) listeners.forEach((listener) => listener())
  }

  const view: Store = {
    ...store,
    getState: () => (held ? held.state : store.getState()),
    subscribe: (listener) => {
      listeners.add(listener)
      end ??= store.subscribe(notify)
      return () => {
        listeners.delete(listener)
        if (listeners.size) return
        end?.()
        end = undefined
      }
    },
  }

  /** Something has changed during the pause. */
  const isBehind = () => !!held && held.state !== store.getState()

  const setPaused = (isPaused: boolean) => {
    if (isPaused === !!held) return
    const missed = isBehind()
    held = isPaused ? {state: store.getState()} : undefined
    if (missed) notify()
  }

  return {store: view, setPaused, isBehind}
}
