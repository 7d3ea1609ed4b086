import * as Notifications from 'expo-notifications'
import {Platform} from 'react-native'
import type {Push} from './types'

export type {Push} from './types'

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
  /** Android's token is the push service's own; iOS has only the one below. */
  getToken: async () => (Platform.OS === 'android' ? readToken() : null),
  getApnsToken: async () => (Platform.OS === 'ios' ? readToken() : null),
  subscribe(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({request}) =>
      listener(request.content.data ?? {}),
    )
    return () => subscription.remove()
  },
}
