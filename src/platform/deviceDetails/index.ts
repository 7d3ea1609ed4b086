/*
 * Combines constants that the Expo modules and the device module hold ready with three answers
 * that have to be asked for. The three are asked side by side and each races a timer, so one that
 * fails or hangs costs its own field and about three seconds at most. What an Expo module gives as
 * null ends as an empty string.
 */
import NetInfo from '@react-native-community/netinfo'
import {applicationId, nativeBuildVersion} from 'expo-application'
import {BatteryState, getPowerStateAsync} from 'expo-battery'
import * as SystemDevice from 'expo-device'
import {appVersion} from '../appVersion'
import {device} from '../device'

const askIpAddress = async (): Promise<string> => {
  const {details} = await NetInfo.fetch()
  // The spread comes second, so an address in the details replaces the null. Null details spread
  // to nothing and leave it.
  const {ipAddress} = {ipAddress: null, ...details} as {ipAddress: string | null}
  return ipAddress ?? ''
}

const askPowerState = async () => {
  const {batteryState, ...others} = await getPowerStateAsync()
  // The enum also maps numbers to names, so a state of 2 reads CHARGING.
  return JSON.stringify({...others, batteryState: BatteryState[batteryState]})
}

const PATIENCE = 3000
const silence = () => new Promise<string>((resolve) => setTimeout(resolve, PATIENCE, ''))

/** What the system doesn't tell, or not soon, stays empty. */
const told = (answer: Promise<string>) => Promise.race([answer.catch(() => ''), silence()])

/** The device and the installed application, in texts for a person to read. */
export const getDeviceDetails = async () => {
  // The names follow the order of the calls, not that in which the answers come.
  const [uniqueId, ipAddress, powerState] = await Promise.all(
    [device.getId(), askIpAddress(), askPowerState()].map(told),
  )
  const buildNumber = nativeBuildVersion ?? ''
  return {
    brand: SystemDevice.brand ?? '',
    buildNumber,
    bundleId: applicationId ?? '',
    deviceId: SystemDevice.modelId ?? SystemDevice.designName ?? '',
    deviceName: device.name,
    ipAddress,
    manufacturer: device.manufacturer,
    model: SystemDevice.modelName ?? '',
    powerState,
    readableVersion: [appVersion, buildNumber].filter(Boolean).join('.'),
    systemName: SystemDevice.osName ?? '',
    systemVersion: device.osVersion,
    uniqueId,
    version: appVersion,
  }
}
