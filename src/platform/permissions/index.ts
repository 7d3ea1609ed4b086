/*
 * Checks and requests permissions on a phone through react-native-permissions. Both ways run
 * through one helper, which looks up the platform's name for a permission, has the library answer
 * and translates the status back into the application's own words.
 */
import {Platform} from 'react-native'
import {PERMISSIONS, RESULTS, check, request} from 'react-native-permissions'
import type {Permission as SystemPermission, PermissionStatus as SystemStatus} from 'react-native-permissions'
import type {Permission, PermissionStatus, Permissions} from './types'

export type {Permission, PermissionStatus} from './types'

const IOS: Record<Permission, SystemPermission> = {
  camera: PERMISSIONS.IOS.CAMERA,
  photoLibrary: PERMISSIONS.IOS.PHOTO_LIBRARY,
  appTracking: PERMISSIONS.IOS.APP_TRACKING_TRANSPARENCY,
}

/** Since Android 13 pictures have a permission of their own, and the old one is always refused. */
const ANDROID: Record<Permission, SystemPermission | undefined> = {
  camera: PERMISSIONS.ANDROID.CAMERA,
  photoLibrary:
    Number(Platform.Version) >= 33
      ? PERMISSIONS.ANDROID.READ_MEDIA_IMAGES
      : PERMISSIONS.ANDROID.READ_EXTERNAL_STORAGE,
  appTracking: undefined,
}

/**
 * In this library DENIED means that the prompt can still be shown, hence `requestable`; only
 * BLOCKED is final.
 */
const STATUSES: Record<SystemStatus, PermissionStatus> = {
  [RESULTS.UNAVAILABLE]: 'unavailable',
  [RESULTS.DENIED]: 'requestable',
  [RESULTS.LIMITED]: 'limited',
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.BLOCKED]: 'blocked',
}

/**
 * `how` is the library's `check` or `request`: they differ in whether a prompt may appear, not in
 * how the answer is translated.
 */
async function ask(
  how: (permission: SystemPermission) => Promise<SystemStatus>,
  permission: Permission,
): Promise<PermissionStatus> {
  // Whatever isn't Android uses the iOS names. `appTracking` on Android gives `undefined`, so the
  // next line answers `unavailable` without calling the library.
  const asked = (Platform.OS === 'android' ? ANDROID : IOS)[permission]
  return asked ? STATUSES[await how(asked)] : 'unavailable'
}

export const permissions: Permissions = {
  check: (permission) => ask(check, permission),
  request: (permission) => ask(request, permission),
}
