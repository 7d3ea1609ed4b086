/*
 * Keeps an RSA pair in the browser's records and signs texts with it once the platform
 * authenticator has confirmed that somebody is there. createKeys stores the pair and gives out its
 * public half; sign reads the pair back, asks for presence and only then signs. The last three
 * methods have nothing to do here and keep the contract with empty answers.
 */
import {deleteRecord, readRecord, writeRecord} from '../browser/records'
import {askForPresence, forgetCredential, isAuthenticatorAvailable} from './authenticator'
import type {Biometrics} from './types'

export type {Biometrics, Sensor, SensorType, Signature} from './types'

const KEYS = 'biometric-keys'

const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)))

export const biometrics: Biometrics = {
  async getSensor() {
    const available = await isAuthenticatorAvailable()
    return available ? {available, type: 'Biometrics'} : {available, error: 'No platform authenticator'}
  },
  hasKeys: async () => (await readRecord(KEYS)) !== undefined,
  async createKeys() {
    // The `false` keeps the private key from being exported; the public one can be exported
    // regardless, which the return below relies on.
    const keys = await crypto.subtle.generateKey(
      {
        name: 'RSASSA-PKCS1-v1_5',
        hash: 'SHA-256',
        modulusLength: 2048,
        publicExponent: new Uint8Array([1, 0, 1]),
      },
      false,
      ['sign', 'verify'],
    )
    await writeRecord(KEYS, keys)
    await forgetCredential()
    return toBase64(await crypto.subtle.exportKey('spki', keys.publicKey))
  },
  deleteKeys: () => deleteRecord(KEYS),
  async sign(text) {
    const keys = await readRecord<CryptoKeyPair>(KEYS)
    if (!keys) throw new Error('There is no biometric key')
    // A refusal is a result, not an error, whereas a missing pair rejects before anybody is asked.
    if (!(await askForPresence())) return {success: false, signature: ''}
    const bytes = new TextEncoder().encode(text)
    const signature = await crypto.subtle.sign('RSASSA-PKCS1-v1_5', keys.privateKey, bytes)
    return {success: true, signature: toBase64(signature)}
  },
  saveEnrolment: async () => {},
  hasEnrolmentChanged: async () => false,
  openSecuritySettings: async () => {},
}
