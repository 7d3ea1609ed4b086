/*
 * Keeps texts in localStorage; the async functions turn its exceptions into rejections.
 */
import {orInMemory} from '../browser/orInMemory'

export const keyValueStore = orInMemory({
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  delete: async (key) => localStorage.removeItem(key),
})
