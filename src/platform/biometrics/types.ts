export type SensorType = 'TouchID' | 'FaceID' | 'Biometrics'

export interface Sensor {
  available: boolean
  type?: SensorType
  error?: string
}

export interface Signature {
  success: boolean
  signature: string
}

export interface Biometrics {
  getSensor(): Promise<Sensor>
  hasKeys(): Promise<boolean>
  /** Replaces the pair that exists. Gives the public key in base64: PKCS#1 on iOS, SPKI elsewhere. */
  createKeys(): Promise<string>
  deleteKeys(): Promise<void>
  /**
   * Signs the text behind the system's prompt: RSASSA-PKCS1-v1_5 with SHA-256, as base64.
   * `success` is false when the person cancels. Rejects with an error whose message contains
   * "invalidated" when a change of the device's biometrics has made the key useless.
   */
  sign(text: string, promptMessage: string, cancelLabel: string): Promise<Signature>
  /** Keeps the biometrics enrolled now as the reference for `hasEnrolmentChanged`. iOS only. */
  saveEnrolment(): Promise<void>
  /** Always false where the system invalidates keys by itself. */
  hasEnrolmentChanged(): Promise<boolean>
  openSecuritySettings(): Promise<void>
}
