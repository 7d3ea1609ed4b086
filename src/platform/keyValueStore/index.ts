import AsyncStorage from '@react-native-async-storage/async-storage'
import type {TextStore} from '../contracts/TextStore'

/** Readable by anyone who holds the device. No secrets here. */
export const keyValueStore: TextStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  delete: (key) => AsyncStorage.removeItem(key),
}
