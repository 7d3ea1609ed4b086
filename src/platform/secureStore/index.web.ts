import {orInMemory} from '../browser/orInMemory'
import {deleteRecord, readOrWriteRecord, readRecord, writeRecord} from '../browser/records'

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

const recordOf = (key: string) => `secure:${key}`
const bytesOf = (text: string) => new TextEncoder().encode(text)

let encryptionKey: Promise<CryptoKey> | undefined

/** The key can't be taken out of the browser, not even by a script of this page. */
function getEncryptionKey(): Promise<CryptoKey> {
  encryptionKey ??= crypto.subtle
    .generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt'])
    .then((fresh) => readOrWriteRecord('secure-store-key', fresh))
  encryptionKey.catch(() => {
    encryptionKey = undefined
  })
  return encryptionKey
}

/** A sealed text is bound to its name, so that one can't be put in another's place. */
const cipher = (key: string, iv: Uint8Array<ArrayBuffer>) => ({
  name: 'AES-GCM',
  iv,
  additionalData: bytesOf(key),
})

/** A page opened over plain HTTP from another machine has no encryption; its secrets end with it, too. */
export const secureStore = orInMemory({
  async get(key) {
    const sealed = await readRecord<Sealed>(recordOf(key))
    if (!sealed) return null
    try {
      const plain = await crypto.subtle.decrypt(cipher(key, sealed.iv), await getEncryptionKey(), sealed.data)
      return new TextDecoder().decode(plain)
    } catch {
      return null
    }
  },
  async set(key, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const data = await crypto.subtle.encrypt(cipher(key, iv), await getEncryptionKey(), bytesOf(value))
    await writeRecord(recordOf(key), {iv, data} satisfies Sealed)
  },
  delete: (key) => deleteRecord(recordOf(key)),
})
