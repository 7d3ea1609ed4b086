import {signWithOptions} from '@sbaiahmed1/react-native-biometrics'
import {biometrics} from '.'

const answer = jest.mocked(signWithOptions)

const sign = () => biometrics.sign('member-1', 'Sign in', 'Cancel')

test('a cancelled prompt is an answer, a useless key is a failure', async () => {
  answer.mockResolvedValueOnce({success: true, signature: 'abc'})
  expect(await sign()).toEqual({success: true, signature: 'abc'})

  answer.mockResolvedValueOnce({success: false, error: 'Cancelled', errorCode: 'USER_CANCELED'})
  expect(await sign()).toEqual({success: false, signature: ''})

  answer.mockResolvedValueOnce({success: false, error: 'Key permanently invalidated'})
  await expect(sign()).rejects.toThrow('invalidated')

  answer.mockResolvedValueOnce({success: false, errorCode: 'BIOMETRY_CURRENT_SET_CHANGED'})
  await expect(sign()).rejects.toThrow('invalidated')
})
