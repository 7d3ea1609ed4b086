/** @jest-environment node */
import 'fake-indexeddb/auto'
import {createPublicKey, verify} from 'node:crypto'
import {askForPresence} from './authenticator'
import {biometrics} from '.'

// The prompt is replaced, so each test step decides whether the person was recognised; keys and
// signatures are real.
jest.mock('./authenticator')
const answerPrompt = jest.mocked(askForPresence)

test('signs behind the prompt, so that the public key verifies it', async () => {
  expect(await biometrics.hasKeys()).toBe(false)
  // The public key comes as base64 of its DER form, which Node can read without the code under
  // test.
  const key = createPublicKey({
    key: Buffer.from(await biometrics.createKeys(), 'base64'),
    format: 'der',
    type: 'spki',
  })

  answerPrompt.mockResolvedValueOnce(true)
  const {success, signature} = await biometrics.sign('member-1', 'Sign in', 'Cancel')
  expect(success).toBe(true)
  expect(verify('sha256', Buffer.from('member-1'), key, Buffer.from(signature, 'base64'))).toBe(true)

  // A refused prompt resolves without a signature, whereas signing without keys, as at the end,
  // rejects.
  answerPrompt.mockResolvedValueOnce(false)
  expect(await biometrics.sign('member-1', 'Sign in', 'Cancel')).toEqual({success: false, signature: ''})

  await biometrics.deleteKeys()
  expect(await biometrics.hasKeys()).toBe(false)
  await expect(biometrics.sign('member-1', 'Sign in', 'Cancel')).rejects.toThrow()
})
