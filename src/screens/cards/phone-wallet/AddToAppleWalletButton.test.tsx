/*
 * Presses the wallet button against a real store and checks both what the wallet is given and what
 * the store keeps. The helper press answers the card request, signs a member in and returns the
 * card's entry after the press; the tests differ in how phoneWallet behaves.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {phoneWallet} from '@/platform/phoneWallet'
import {apiClient} from '@/store/http/client'
import {renderWithStore, signedInAs, storeAfter} from '@/store/testing/renderWithStore'
import {AddToAppleWalletButton} from './AddToAppleWalletButton'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

const details = {cardId: '5123450000120567', cardholderName: 'Noah Roy', expiryDate: '11/30', cvv: '123'}
const card = {accountId: 'digital', status: 'ACTIVE'} as const

const press = async () => {
  jest.spyOn(apiClient, 'get').mockResolvedValue({data: details, status: 200})
  // The card starts with an account and a status only, so its details have to be fetched, and
  // should be cleared again.
  const store = renderWithStore(
    <ModalProvider>
      <AddToAppleWalletButton />
    </ModalProvider>,
    storeAfter(...signedInAs({memberId: 'noah', card: 'digital'}), {
      type: 'CARDS/SET_CARDS',
      payload: {digital: card},
    }),
  )
  // The async act lets the promises started by the press settle before the store is read.
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'Add to Apple Wallet'})))
  return store.getState().cards.digital
}

test('the wallet is told the last digits alone, and nothing of the card stays behind', async () => {
  jest.spyOn(phoneWallet, 'canAddPaymentPass').mockResolvedValue(true)
  jest.spyOn(phoneWallet, 'isPassLibraryAvailable').mockResolvedValue(true)
  const add = jest.spyOn(phoneWallet, 'addCardToAppleWallet').mockResolvedValue()
  // The card number ends in 0567, and these four digits are what the entry gains.
  expect(await press()).toEqual({...card, lastFourDigits: '0567'})
  expect(add).toHaveBeenCalledWith(
    {
      cardholderName: 'Noah Roy',
      primaryAccountNumberSuffix: '0567',
      localizedDescription: 'Zunto Smart Card',
      paymentNetwork: 'Visa',
    },
    'noah',
    expect.any(String),
    expect.any(String),
  )
})

test('a device without a wallet says so', async () => {
  // Undoes the spies of the test before, so that phoneWallet answers by itself again.
  jest.restoreAllMocks()
  expect(await press()).not.toHaveProperty('cardDetails')
  expect(screen.getByText('Apple Wallet is unavailable on this device.')).toBeTruthy()
})
