/** @jest-environment node */
import 'fake-indexeddb/auto'
import {readRecord, writeRecord} from '../browser/records'
import {keepsTexts} from '../contracts/keepsTexts'
import {secureStore} from '.'

keepsTexts(() => secureStore)

test('a stored text is unreadable, and its key stays in the browser', async () => {
  await secureStore.set('token', 'secret-token')
  const sealed = await readRecord<{data: ArrayBuffer}>('secure:token')
  // As latin1 each byte becomes one character, so a text stored in the clear would be found here.
  expect(Buffer.from(sealed!.data).toString('latin1')).not.toContain('secret')
  const key = await readRecord<CryptoKey>('secure-store-key')
  // The key was generated as not extractable: the page can read its record and use it, but
  // exporting it rejects.
  await expect(crypto.subtle.exportKey('raw', key!)).rejects.toThrow()
})

test('a text put under another name is refused', async () => {
  await secureStore.set('mine', 'text')
  // The copy keeps its iv and data, but is opened with `yours` as additional data where `mine` was
  // sealed. AES-GCM refuses that, and `get` answers null.
  await writeRecord('secure:yours', await readRecord('secure:mine'))
  expect(await secureStore.get('yours')).toBeNull()
})
