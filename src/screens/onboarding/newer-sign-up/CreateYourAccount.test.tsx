/*
 * Leaves the email field with a trailing blank and checks that the mocked lookup gets the trimmed
 * address exactly once, and that its answer of true is shown as an error.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {validateUsersEmailExists} from '@/store/members/userService'
import {renderWithStore} from '@/store/testing/renderWithStore'
import type {SignUpStepProps} from '../sign-up/types'
import {CreateYourAccount} from './CreateYourAccount'

jest.mock('@/store/members/userService', () => ({validateUsersEmailExists: jest.fn(async () => true)}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('an address is asked about without the blank that a phone’s keyboard leaves behind it', async () => {
  renderWithStore(<CreateYourAccount {...({isPageShowing: false} as SignUpStepProps)} />)
  const email = screen.getByLabelText('Email')
  // The focus has to come first: the page asks when typing ends, and a blur alone would change no
  // state.
  fireEvent(email, 'focus', {})
  fireEvent.changeText(email, 'anne@zunto.example ')
  await act(async () => fireEvent(email, 'blur', {}))
  expect(jest.mocked(validateUsersEmailExists).mock.calls).toEqual([['anne@zunto.example']])
  expect(screen.getByText('This email is already in use.')).toBeTruthy()
})
