import AsyncStorage from '@react-native-async-storage/async-storage'
import type {KeyValueStore} from './types'

export type {KeyValueStore} from './types'

export const keyValueStore: KeyValueStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  delete: (key) => AsyncStorage.removeItem(key),
}
