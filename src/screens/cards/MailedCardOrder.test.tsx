/*
 * Checks that the order button does nothing while the address is being read anew, and works once
 * the answer is there. The store begins with Ottawa, `markStale` puts that in doubt, and the reply
 * held back by `mockRead` brings Whitehorse.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {markStale} from '@/store/requests/stale'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {MailedCardOrder} from './MailedCardOrder'

const mockRead = jest.fn()
jest.mock('@/store/http/client', () => ({
  ...jest.requireActual('@/store/http/client'),
  apiClient: {get: () => mockRead()},
}))
// No navigation container is mounted here, so the focus is simply taken as given.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))
jest.mock('@/platform/blur', () => ({Blur: () => null}))

const address = (city: string) => ({addressId: city, city, active: true})

test('no card is ordered before it is known where it would go', async () => {
  let answer = (_: unknown) => {}
  // The read stays open until the test calls `answer`, which leaves time for a press in between.
  mockRead.mockReturnValue(new Promise((done) => (answer = done)))
  const order = jest.fn(() => async () => ({ok: true as const, value: undefined}))
  const store = storeAfter(...signedInAs({memberId: 'claire', addresses: ['Ottawa']}), {
    type: 'ADDRESSES/SET_ADDRESSES',
    payload: {Ottawa: address('Ottawa')},
  })
  renderWithStore(
    <ModalProvider>
      <MailedCardOrder title="Mailing Address" label="Order" order={order} onDone={() => {}} />
    </ModalProvider>,
    store,
  )
  const press = () => act(async () => void fireEvent.press(screen.getByRole('button', {name: 'Order'})))

  await act(async () => markStale('card'))
  await press()
  expect(order).not.toHaveBeenCalled()

  // The short wait lets the answer pass through the store and onto the screen.
  await act(async () => {
    answer({data: [{memberId: 'claire', addresses: [address('Whitehorse')]}]})
    await new Promise((done) => setTimeout(done, 100))
  })
  expect(screen.getByText(/Whitehorse/)).toBeTruthy()
  await press()
  // Exactly one call also shows that the early press was dropped, not kept for later.
  expect(order).toHaveBeenCalledTimes(1)
})
