/*
 * Puts off the calls of store readers while a batch runs: `subscribe` parks them in a set, and the
 * outermost `batch` calls each once.
 */
import type {StoreEnhancer} from 'redux'

let depth = 0
const waiting = new Set<() => void>()

/** Several changes of the store that its readers see as one. */
export const batch = <T>(changes: () => T): T => {
  depth += 1
  try {
    return changes()
  } finally {
    depth -= 1
    if (depth === 0) {
      // Copied and cleared first, so that readers may start batches of their own.
      const readers = [...waiting]
      waiting.clear()
      readers.forEach((read) => read())
    }
  }
}

export const batchingEnhancer: StoreEnhancer = (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState)
  const subscribe = (read: () => void) => {
    const unsubscribe = store.subscribe(() => (depth > 0 ? void waiting.add(read) : read()))
    return () => {
      waiting.delete(read)
      unsubscribe()
    }
  }
  return {...store, subscribe}
}
