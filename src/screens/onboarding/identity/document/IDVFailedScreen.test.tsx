import {screen} from '@testing-library/react-native'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {IDVFailedScreen} from './IDVFailedScreen'

const mockParams = {hasMaxFailedAttempt: false}
jest.mock('@/navigation/screen', () => ({useScreenParams: () => mockParams, useNoWayBack: () => {}}))

test.each([false, true])('after too many tries (%s) only the bank can help', (hasMaxFailedAttempt) => {
  Object.assign(mockParams, {hasMaxFailedAttempt})
  renderWithStore(<IDVFailedScreen />)
  expect(screen.queryAllByText('Try Again with ID')).toHaveLength(hasMaxFailedAttempt ? 0 : 1)
  expect(screen.getByText('Try Again with VQL Credentials')).toBeTruthy()
})
