import {requireOptionalNativeModule} from 'expo'

interface ZuntoNative {
  saveBiometricState(): Promise<void>
  validateBiometricState(): Promise<{hasChanged: boolean}>
}

/** Part of the iOS shell. Android invalidates a key by itself when the biometrics change. */
const zuntoNative = requireOptionalNativeModule<ZuntoNative>('ZuntoNative')

export const enrolment = {
  save: async () => zuntoNative?.saveBiometricState(),
  hasChanged: async () => (await zuntoNative?.validateBiometricState())?.hasChanged ?? false,
}
