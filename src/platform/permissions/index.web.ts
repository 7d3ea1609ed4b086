/*
 * Answers permission questions in a browser, where only the camera has a real state. A check reads
 * that state without a prompt, while a request briefly opens the camera, since that is what makes
 * the browser ask.
 */
import type {PermissionStatus, Permissions} from './types'

export type {Permission, PermissionStatus} from './types'

/**
 * `denied` becomes `blocked` because asking again brings up no prompt: the person has to change
 * the site's setting.
 */
const STATUSES: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'requestable',
  denied: 'blocked',
}

async function checkCamera(): Promise<PermissionStatus> {
  // Browsers leave `mediaDevices` out on pages that aren't served securely.
  if (!navigator.mediaDevices) return 'unavailable'
  try {
    const {state} = await navigator.permissions.query({name: 'camera' as PermissionName})
    return STATUSES[state]
  } catch {
    // The query also rejects where the browser doesn't know the name `camera`; a request can still
    // find out.
    return 'requestable'
  }
}

/** Only the camera's use makes a browser ask. */
async function requestCamera(): Promise<PermissionStatus> {
  if (!navigator.mediaDevices) return 'unavailable'
  try {
    const stream = await navigator.mediaDevices.getUserMedia({video: true})
    // Only the answer is wanted; without this the camera would stay on.
    stream.getTracks().forEach((track) => track.stop())
    return 'granted'
  } catch (error) {
    // Other errors, such as `NotFoundError` on a computer without a camera, count as a missing
    // feature rather than a refusal.
    return (error as DOMException).name === 'NotAllowedError' ? 'blocked' : 'unavailable'
  }
}

/** Picking a file needs no permission, and nothing tracks across pages. */
export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'camera') return checkCamera()
    return permission === 'photoLibrary' ? 'granted' : 'unavailable'
  },
  async request(permission) {
    return permission === 'camera' ? requestCamera() : permissions.check(permission)
  },
}
