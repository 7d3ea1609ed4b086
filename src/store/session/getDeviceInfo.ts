import {appVersion} from '@/platform/appVersion'
import {device} from '@/platform/device'
import {push} from '@/platform/push'
import type {DeviceInfo} from './types'

export const getDeviceInfo = async (): Promise<DeviceInfo> => {
  const [deviceId, fcmToken, apnsToken] = await Promise.all([
    device.getId(),
    push.getToken(),
    push.getApnsToken(),
  ])
  return {
    deviceId,
    fcmToken,
    apnsToken,
    deviceModel: device.model,
    deviceVersion: device.osVersion,
    appVersion,
  }
}
