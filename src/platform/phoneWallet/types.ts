import type {StyleProp, ViewStyle} from 'react-native'

/** What the phone's wallet is told of a card. The full number is none of it. */
interface PassRequest {
  cardholderName: string
  primaryAccountNumberSuffix: string
  localizedDescription: string
  paymentNetwork: string
}

/** The wallet that a phone pays with. */
export interface PhoneWallet {
  canAddPaymentPass(): Promise<boolean>
  isPassLibraryAvailable(): Promise<boolean>
  /**
   * Ends when the wallet's own screens have been closed; fails when the card wasn't accepted. The back end at
   * `origin` encrypts the card for the wallet, so that its number passes through nobody's hands.
   */
  addCardToAppleWallet(
    request: PassRequest,
    memberId: string,
    accessToken: string,
    origin: string,
  ): Promise<void>
  getPasses(): Promise<unknown>
  containsZuntoCard(lastFourDigits: string): Promise<boolean>
  presentZuntoSmartCard(lastFourDigits: string): Promise<void>
  /** Hears that a card has been added. Returns the end of the subscription. */
  onCardAdded(listener: () => void): () => void
}

export interface PaymentAddPassButtonProps {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}
