import {
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics'
import {enrolment} from './enrolment'
import {openSecuritySettings} from './securitySettings'
import type {Biometrics, SensorType} from './types'

export type {Biometrics, Sensor, SensorType, Signature} from './types'

const STRENGTH = 'strong' as never
const SENSOR_TYPES: readonly string[] = ['TouchID', 'FaceID', 'Biometrics'] satisfies SensorType[]

export const biometrics: Biometrics = {
  async getSensor() {
    const sensor = await isSensorAvailable({biometricStrength: STRENGTH})
    const {available, biometryType, biometricStrength, error} = sensor
    const type =
      biometryType && SENSOR_TYPES.includes(biometryType) ? (biometryType as SensorType) : undefined
    // Android settles for a weak sensor, such as a plain camera, which opens no key.
    return {available: available && biometricStrength !== ('weak' as never), type, error}
  },
  // Listing the keys would ask an iPhone's owner for the face once more.
  hasKeys: async () => (await getKeyAttributes()).exists,
  createKeys: async () => (await createKeys(undefined, 'rsa2048', STRENGTH)).publicKey,
  deleteKeys: async () => void (await deleteKeys()),
  async sign(text, promptMessage, cancelLabel) {
    const {success, signature, error, errorCode} = await signWithOptions({
      data: text,
      promptTitle: promptMessage,
      // Android would add a line of the package's own.
      promptSubtitle: '',
      cancelButtonText: cancelLabel,
      biometricStrength: STRENGTH,
      disableDeviceFallback: true,
    })
    // The package reports a useless key like a cancelled prompt.
    if (errorCode === 'BIOMETRY_CURRENT_SET_CHANGED' || /invalidated/i.test(error ?? '')) {
      throw new Error('The key was invalidated by a change of the biometrics')
    }
    return {success, signature: signature ?? ''}
  },
  saveEnrolment: enrolment.save,
  hasEnrolmentChanged: enrolment.hasChanged,
  openSecuritySettings,
}
