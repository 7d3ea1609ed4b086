import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {requestClearErrorAction} from '@/store/requests/actions'
import {createAppStore} from '@/store/store'
import {LockToggle} from './LockToggle'

const mockSend = jest.fn()
jest.mock('@/store/http/client', () => ({apiClient: {patch: () => mockSend()}}))
jest.mock('@/design-system/components/Spinner', () => ({
  Spinner: ({isLoading, isFailed}: {isLoading: boolean; isFailed: boolean}) =>
    isLoading ? 'busy' : isFailed ? 'cross' : 'check',
}))

test('a failed lock ends in a cross, however quickly its message is closed', async () => {
  const {store} = createAppStore()
  let refuse = () => {}
  mockSend.mockReturnValue(new Promise((_, reject) => (refuse = () => reject(new Error('Refused')))))
  render(
    <Provider store={store}>
      <LockToggle cardId="digital" cardHolderId="noah" status="ACTIVE" name="Digital Card" />
    </Provider>,
  )
  fireEvent.press(screen.getByRole('button', {name: 'Lock Digital Card'}))
  expect(JSON.stringify(screen.toJSON())).toContain('busy')
  await act(async () => refuse())
  act(() => void store.dispatch(requestClearErrorAction('digital')))
  expect(JSON.stringify(screen.toJSON())).toContain('cross')
})
