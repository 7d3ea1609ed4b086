import {ActivityAction, startActivityAsync} from 'expo-intent-launcher'
import {Linking, Platform} from 'react-native'

/** The address of the iOS page is a private one, which a later version may refuse. */
export async function openSecuritySettings(): Promise<void> {
  if (Platform.OS === 'android') {
    await startActivityAsync(ActivityAction.SECURITY_SETTINGS)
    return
  }
  await Linking.openURL('App-Prefs:root=TOUCHID_PASSCODE').catch(() => Linking.openSettings())
}
