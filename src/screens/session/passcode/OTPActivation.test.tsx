/*
 * Checks two things in the passcode form: that a code filled in twice is submitted once, and that
 * a resent code is announced on iOS. The service is mocked, and translations return their keys.
 */
import {AccessibilityInfo, Platform} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ToastHost} from '@/overlays/toast/ToastHost'
import {OTPActivation} from './OTPActivation'
import {submitOTPCode} from './otpService'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
jest.mock('./otpService', () => ({
  submitOTPCode: jest.fn(() => new Promise(() => {})),
  // Undefined means that the new code was sent; a string would be a refusal.
  resendOTPCode: async () => undefined,
}))

test('a passcode that the phone fills in twice is sent once', async () => {
  render(<OTPActivation goToNextPage={() => {}} />)
  // Looked up anew each time, so the second change reaches the handler of the latest render.
  const field = () => screen.getByLabelText('input passcode')
  fireEvent.changeText(field(), '1234')
  // Already closed to typing, which the phone hears of too late.
  await act(async () => field().props.onChangeText('1234'))
  // The mocked submission never settles, so the form is still waiting when the second change
  // arrives.
  expect(submitOTPCode).toHaveBeenCalledTimes(1)
})

test('an iPhone says that a new code has been sent', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  render(<OTPActivation goToNextPage={() => {}} />, {wrapper: ToastHost})
  await act(async () => fireEvent.press(screen.getByLabelText('Resend Code')))
  // The announced text is the bare key, because t is mocked to return it.
  expect(say).toHaveBeenLastCalledWith('resendSuccess', {queue: true})
  system.restore()
})
