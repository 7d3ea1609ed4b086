/*
 * Runs a lock that the server refuses and checks that the spinner still ends in a cross after the
 * error has left the store. The HTTP client and the spinner are mocked, the store and its actions
 * are real.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {RequestFailure} from '@/store/http/RequestFailure'
import {waiting} from '@/store/orders/lookFor'
import {requestClearErrorAction} from '@/store/requests/actions'
import {renderWithStore} from '@/store/testing/renderWithStore'
import {LockToggle} from './LockToggle'

/**
 * Jest lifts jest.mock above this line and allows outside variables there if their names begin
 * with 'mock'.
 */
const mockSend = jest.fn()
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {patch: () => mockSend()},
}))
// Turns the spinner's state into a word that can be searched for in the rendered tree.
jest.mock('@/design-system/components/Spinner', () => ({
  Spinner: ({isLoading, isFailed}: {isLoading: boolean; isFailed: boolean}) =>
    isLoading ? 'busy' : isFailed ? 'cross' : 'check',
}))

// Leaves out real waiting, so the test doesn't depend on timers.
waiting.pause = async () => undefined

test('a failed lock ends in a cross, however quickly its message is closed', async () => {
  // The promise's executor replaces this when mockSend is set up, so the test decides when the
  // request fails.
  let refuse = () => {}
  const refusal = new RequestFailure('Refused', {status: 422, data: null})
  mockSend.mockReturnValue(new Promise((_, reject) => (refuse = () => reject(refusal))))
  const store = renderWithStore(
    <LockToggle cardId="digital" cardHolderId="noah" status="ACTIVE" name="Digital Card" />,
  )
  fireEvent.press(screen.getByRole('button', {name: 'Lock Digital Card'}))
  expect(JSON.stringify(screen.toJSON())).toContain('busy')
  await act(async () => refuse())
  // The toggle uses the card's id as its request id, so this clears exactly its error. The cross
  // must now come from the toggle's own memory of the failure.
  act(() => void store.dispatch(requestClearErrorAction('digital')))
  expect(JSON.stringify(screen.toJSON())).toContain('cross')
})
