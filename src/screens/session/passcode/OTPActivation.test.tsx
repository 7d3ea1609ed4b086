import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {OTPActivation} from './OTPActivation'
import {submitOTPCode} from './otpService'

jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))
jest.mock('./otpService', () => ({submitOTPCode: jest.fn(() => new Promise(() => {}))}))

test('a passcode that the phone fills in twice is sent once', async () => {
  render(<OTPActivation goToNextPage={() => {}} />)
  const field = () => screen.getByLabelText('input passcode')
  fireEvent.changeText(field(), '1234')
  // Already closed to typing, which the phone hears of too late.
  await act(async () => field().props.onChangeText('1234'))
  expect(submitOTPCode).toHaveBeenCalledTimes(1)
})
