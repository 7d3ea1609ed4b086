export type Permission = 'camera' | 'photoLibrary' | 'appTracking'

/**
 * unavailable: the device has no such feature. requestable: the system's prompt may still be shown.
 * blocked: only the system settings can change it.
 */
export type PermissionStatus = 'unavailable' | 'requestable' | 'limited' | 'granted' | 'blocked'

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>
  request(permission: Permission): Promise<PermissionStatus>
}
