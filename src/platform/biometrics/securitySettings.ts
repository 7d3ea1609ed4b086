import {Linking, Platform} from 'react-native'

/** The address of the iOS page is a private one, which a later version may refuse. */
export async function openSecuritySettings(): Promise<void> {
  if (Platform.OS === 'android') {
    const {ActivityAction, startActivityAsync} = await import('expo-intent-launcher')
    await startActivityAsync(ActivityAction.SECURITY_SETTINGS)
    return
  }
  await Linking.openURL('App-Prefs:root=TOUCHID_PASSCODE').catch(() => Linking.openSettings())
}
