import type {TextStore} from '../contracts/TextStore'

/** A browser may refuse to store anything, or have no room left. What it doesn't take ends with the page. */
export const orInMemory = (store: TextStore): TextStore => {
  const memory = new Map<string, string>()
  return {
    get: async (key) => memory.get(key) ?? store.get(key).catch(() => null),
    set: (key, value) =>
      store.set(key, value).then(
        () => void memory.delete(key),
        () => void memory.set(key, value),
      ),
    delete: (key) => {
      memory.delete(key)
      return store.delete(key).catch(() => {})
    },
  }
}
