/*
 * Collects what identifies the device and its app version, reading the id and both push tokens
 * side by side so that their waits don't add up.
 */
import {appVersion} from '@/platform/appVersion'
import {device} from '@/platform/device'
import {getAPNSToken, getToken} from './pushTokens'
import type {DeviceInfo} from './types'

export const getDeviceInfo = async (): Promise<DeviceInfo> => {
  const [deviceId, fcmToken, apnsToken] = await Promise.all([device.getId(), getToken(), getAPNSToken()])
  return {
    deviceId,
    fcmToken,
    apnsToken,
    deviceModel: device.model,
    deviceVersion: device.osVersion,
    appVersion,
  }
}
