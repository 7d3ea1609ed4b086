/*
 * Describes the phone through Expo: the id is asked for on each call, the rest is read once on
 * loading, and an empty text stands for what the system doesn't tell.
 */
import {getAndroidId, getIosIdForVendorAsync} from 'expo-application'
import * as SystemDevice from 'expo-device'
import {Platform} from 'react-native'
import type {Device} from './types'

export type {Device} from './types'

export const device: Device = {
  getId: async () => (Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')),
  model: SystemDevice.modelId ?? SystemDevice.modelName ?? '',
  osVersion: SystemDevice.osVersion ?? '',
  name: SystemDevice.deviceName ?? '',
  manufacturer: SystemDevice.manufacturer ?? '',
}
