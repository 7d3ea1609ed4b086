/*
 * Feeds the biometrics wrapper with prepared answers of the native library and checks how it
 * translates them. Signing tells a person's refusal, which is a normal result, from a key that can
 * no longer be used, which rejects.
 */
import {isSensorAvailable, signWithOptions} from '@sbaiahmed1/react-native-biometrics'
import {biometrics} from '.'

const answer = jest.mocked(signWithOptions)

const sign = () => biometrics.sign('member-1', 'Sign in', 'Cancel')

test('a cancelled prompt is an answer, a useless key is a failure', async () => {
  answer.mockResolvedValueOnce({success: true, signature: 'abc'})
  expect(await sign()).toEqual({success: true, signature: 'abc'})

  // The library's error and code are dropped, and the signature becomes an empty string.
  answer.mockResolvedValueOnce({success: false, error: 'Cancelled', errorCode: 'USER_CANCELED'})
  expect(await sign()).toEqual({success: false, signature: ''})

  // This answer has only a message and the next one only a code; both must end in the same kind of
  // error.
  answer.mockResolvedValueOnce({success: false, error: 'Key permanently invalidated'})
  await expect(sign()).rejects.toThrow('invalidated')

  answer.mockResolvedValueOnce({success: false, errorCode: 'BIOMETRY_CURRENT_SET_CHANGED'})
  await expect(sign()).rejects.toThrow('invalidated')
})

test('a sensor too weak for keys is none', async () => {
  const found = {available: true, biometryType: 'Biometrics', isDeviceSecure: true} as const
  // The sensor is reported as available both times, so the strength alone makes the difference.
  const look = async (biometricStrength: string) => {
    jest
      .mocked(isSensorAvailable)
      .mockResolvedValueOnce({...found, biometricStrength: biometricStrength as never})
    return (await biometrics.getSensor()).available
  }
  expect(await look('strong')).toBe(true)
  expect(await look('weak')).toBe(false)
})
