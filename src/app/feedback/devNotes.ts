import {getDeviceDetails} from '@/platform/deviceDetails'
import {errorTracking} from '@/platform/errorTracking'

/** What every report tells its developers: the run's latest breadcrumbs, newest first, and the device. */
export const writeDevNotes = async (memberId = '') => {
  const details = await getDeviceDetails()
  const breadcrumbs = errorTracking
    .getBreadcrumbs()
    .map(({category, message}) => `${category.toUpperCase()}: ${message}`)
  return [
    '',
    '********** DEV NOTES (DO NOT REMOVE) **********',
    ...breadcrumbs.reverse(),
    '',
    '********** DEVICE INFO (DO NOT REMOVE) **********',
    `Member ID: ${memberId}`,
    `Brand: ${details.brand}`,
    `Build Number: ${details.buildNumber}`,
    `Bundle ID: ${details.bundleId}`,
    `Device ID: ${details.deviceId}`,
    `Device Name: ${details.deviceName}`,
    `IP Address: ${details.ipAddress}`,
    `Manufacturer: ${details.manufacturer}`,
    `Model: ${details.model}`,
    `Power State: ${details.powerState}`,
    `Readable Version: ${details.readableVersion}`,
    `System Name: ${details.systemName}`,
    // Tools of the developers look for this spelling.
    `Systerm Version: ${details.systemVersion}`,
    `Unique ID: ${details.uniqueId}`,
    `Version: ${details.version}`,
    ' '.repeat(8),
  ].join('\n')
}
