import * as SecureStorage from 'expo-secure-store'
import type {SecureStore} from './types'

const options = {keychainAccessible: SecureStorage.WHEN_UNLOCKED_THIS_DEVICE_ONLY}

/** The system's stores take only letters, digits, ".", "-" and "_" in a name. */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`)

export const secureStore: SecureStore = {
  get: (key) => SecureStorage.getItemAsync(nameOf(key), options),
  set: (key, value) => SecureStorage.setItemAsync(nameOf(key), value, options),
  delete: (key) => SecureStorage.deleteItemAsync(nameOf(key), options),
}
