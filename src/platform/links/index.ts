/*
 * Hands out the start link once and passes on later ones through expo-linking.
 */
import * as Linking from 'expo-linking'
import type {Links} from './types'

let isInitialTaken = false

export const links: Links = {
  async takeInitial() {
    if (isInitialTaken) return null
    // Set before the link is asked for, so a second call meanwhile gets null.
    isInitialTaken = true
    return Linking.getInitialURL()
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
}
