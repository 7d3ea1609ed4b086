import {deleteRecord, readRecord, writeRecord} from '../browser/records'

const CREDENTIAL = 'biometric-credential'

/** Always the same, so that a new credential takes the place of the old one. */
const USER = {id: new TextEncoder().encode('zunto'), name: 'Zunto', displayName: 'Zunto'}

/** An authenticator knows a page by its host's name, and an address of numbers is none. */
const hasHostName = () => !/^[\d.]+$|:/.test(window.location.hostname)

export async function isAuthenticatorAvailable(): Promise<boolean> {
  if (typeof PublicKeyCredential === 'undefined' || !hasHostName()) return false
  return PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable()
}

const randomBytes = () => crypto.getRandomValues(new Uint8Array(32))

/** Making the credential asks for the person's finger or face as well, so the first time it is enough. */
async function createCredential(): Promise<void> {
  const credential = await navigator.credentials.create({
    publicKey: {
      challenge: randomBytes(),
      rp: {name: 'Zunto'},
      user: USER,
      pubKeyCredParams: [
        {type: 'public-key', alg: -7},
        {type: 'public-key', alg: -257},
      ],
      authenticatorSelection: {authenticatorAttachment: 'platform', userVerification: 'required'},
    },
  })
  await writeRecord(CREDENTIAL, (credential as PublicKeyCredential).rawId)
}

/** The person may have removed it from the browser, which a page isn't told: each enrolment makes a new one. */
export const forgetCredential = () => deleteRecord(CREDENTIAL)

/** The browser's own prompt. False when the person cancels it or isn't recognised. */
export async function askForPresence(): Promise<boolean> {
  const id = await readRecord<ArrayBuffer>(CREDENTIAL)
  try {
    if (!id) {
      await createCredential()
      return true
    }
    await navigator.credentials.get({
      publicKey: {
        challenge: randomBytes(),
        allowCredentials: [{type: 'public-key', id, transports: ['internal']}],
        userVerification: 'required',
      },
    })
    return true
  } catch (error) {
    if ((error as DOMException).name === 'NotAllowedError') return false
    throw error
  }
}
