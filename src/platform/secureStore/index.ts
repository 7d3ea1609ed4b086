import * as SecureStorage from 'expo-secure-store'
import type {TextStore} from '../contracts/TextStore'

const options = {keychainAccessible: SecureStorage.WHEN_UNLOCKED_THIS_DEVICE_ONLY}

/** The system's stores take only letters, digits, ".", "-" and "_" in a name. */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`)

/** Never in the clear: the tokens of a member. */
export const secureStore: TextStore = {
  get: (key) => SecureStorage.getItemAsync(nameOf(key), options),
  set: (key, value) => SecureStorage.setItemAsync(nameOf(key), value, options),
  delete: (key) => SecureStorage.deleteItemAsync(nameOf(key), options),
}
