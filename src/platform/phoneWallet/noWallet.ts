import type {PhoneWallet} from './types'

const unavailable = () => Promise.reject(new Error('This device has no wallet for payment cards'))

/** Where there is no wallet, the two questions say so, and nothing else is asked. */
export const noWallet: PhoneWallet = {
  canAddPaymentPass: async () => false,
  isPassLibraryAvailable: async () => false,
  addCardToAppleWallet: unavailable,
  getPasses: unavailable,
  containsZuntoCard: unavailable,
  presentZuntoSmartCard: unavailable,
  onCardAdded: () => () => {},
}
