/*
 * Checks that leaving the activation page clears the signed-in member only if activation was
 * pending when the page opened.
 */
import {screen} from '@testing-library/react-native'
import {UserType} from '@/store/members/types'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {ConfirmParentActivation} from './ConfirmParentActivation'

jest.mock('@/routing/screen', () => ({
  ...jest.requireActual('@/routing/screen'),
  useScreenParams: () => ({email: 'claire@zunto.example'}),
}))

// The last column is the memberId expected afterwards; an empty one means the member was cleared.
test.each([
  ['pendingActivation', 'is forgotten', ''],
  ['activated', 'goes on', 'claire'],
] as const)('whoever is %s and leaves the page %s', (registrationStatus, _, memberId) => {
  const claire = {memberId: 'claire', userType: UserType.Parent, registrationStatus}
  const store = storeAfter(...signedInAs(claire))
  renderWithStore(<ConfirmParentActivation />, store)
  // Unmounting runs the effect's cleanup, where the clearing happens.
  screen.unmount()
  expect(store.getState().currentUser.memberId).toBe(memberId)
})
