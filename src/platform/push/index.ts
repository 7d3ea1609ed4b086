import {requireOptionalNativeModule} from 'expo'
import * as Notifications from 'expo-notifications'
import {Platform} from 'react-native'
import type {Push} from './types'

export type {Push} from './types'

interface PushToken {
  /** Null in a build without the push service's kit. */
  getToken(systemToken: string): Promise<string | null>
}

/** Part of the iOS shell. */
const pushToken = requireOptionalNativeModule<PushToken>('PushToken')

const readToken = async () => String((await Notifications.getDevicePushTokenAsync()).data)

export const push: Push = {
  async hasPermission() {
    const {granted, ios} = await Notifications.getPermissionsAsync()
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL
  },
  async requestPermission() {
    await Notifications.requestPermissionsAsync({
      ios: {allowAlert: true, allowBadge: true, allowSound: true, allowProvisional: false},
    })
  },
  /** Android's token is the push service's own; an iPhone gets it for the one below. */
  getToken: async () =>
    Platform.OS === 'android' ? readToken() : ((await pushToken?.getToken(await readToken())) ?? null),
  getApnsToken: async () => (Platform.OS === 'ios' ? readToken() : null),
  subscribe(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({request}) =>
      listener(request.content.data ?? {}),
    )
    return () => subscription.remove()
  },
}
