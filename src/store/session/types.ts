import type {Member} from '../members/types'

/** Sent flat with every sign-in. */
export interface DeviceInfo {
  deviceId: string
  /** Null without permission for notices. */
  fcmToken: string | null
  apnsToken: string | null
  deviceModel: string
  deviceVersion: string
  appVersion: string
}

export interface LoginResponse {
  /** With its cards and addresses nested. */
  user: Member
  accessToken?: string
  refreshToken?: string
  sessionId: string
  intercomHash: string
  isFirstHomeScreenLogin: boolean
}

/** What the device's key store answers when it has signed the member's id. */
export interface BiometricPayload {
  success: boolean
  signature?: string
}
