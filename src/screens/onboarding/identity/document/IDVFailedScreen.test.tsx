/*
 * Checks which ways on the failure screen offers, and whether a failed bank request is reported.
 * The bank request is a promise that the test rejects by hand, which leaves time to sign the
 * parent out first.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {removeToken} from '@/store/http/tokens'
import {validateParentOnboarding} from '@/store/members/userService'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {IDVFailedScreen} from './IDVFailedScreen'

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this object; the tests change it in
 * place before rendering.
 */
const mockParams = {hasMaxFailedAttempt: false}
jest.mock('@/platform/blur', () => ({Blur: () => null}))
jest.mock('@/routing/screen', () => ({
  ...jest.requireActual('@/routing/screen'),
  useScreenParams: () => mockParams,
  useNoWayBack: () => {},
}))
jest.mock('@/store/members/userService', () => ({validateParentOnboarding: jest.fn()}))

test.each([false, true])('after too many tries (%s) only the bank can help', (hasMaxFailedAttempt) => {
  Object.assign(mockParams, {hasMaxFailedAttempt})
  renderWithStore(<IDVFailedScreen />)
  expect(screen.queryAllByText('Try Again with ID')).toHaveLength(hasMaxFailedAttempt ? 0 : 1)
  expect(screen.getByText('Try Again with VQL Credentials')).toBeTruthy()
})

test.each([
  ['stays', false, 1],
  ['signs out', true, 0],
])('who %s while the bank is asked is told of a failure only when still here', async (_, signsOut, told) => {
  // The Promise constructor runs its function at once, so fail is the real reject as soon as the
  // mock is set up.
  let fail = (_reason: Error) => {}
  jest.mocked(validateParentOnboarding).mockReturnValue(new Promise((_done, reject) => (fail = reject)))
  renderWithStore(
    <ModalProvider>
      <IDVFailedScreen />
    </ModalProvider>,
  )
  fireEvent.press(screen.getByText('Try Again with VQL Credentials'))
  // Signing out is awaited first, so the failure arrives when nobody is signed in any more.
  await act(async () => {
    if (signsOut) await removeToken()
    fail(new Error('No answer'))
  })
  expect(screen.queryAllByText('Uh oh!')).toHaveLength(told)
})
