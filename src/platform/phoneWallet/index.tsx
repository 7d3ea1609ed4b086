import {requireNativeView, requireOptionalNativeModule} from 'expo'
import type {ComponentType} from 'react'
import {DrawnButton} from './DrawnButton'
import {noWallet} from './noWallet'
import type {PaymentAddPassButtonProps, PhoneWallet} from './types'

/**
 * The native side reports an added card as an event, so `onCardAdded` is left out here and built
 * from `addListener` below.
 */
interface PaymentPassRequest extends Omit<PhoneWallet, 'onCardAdded'> {
  addListener(event: 'PushToAppleWalletSuccess', listener: () => void): {remove: () => void}
}

/** Part of the iOS shell. */
const native = requireOptionalNativeModule<PaymentPassRequest>('PaymentPassRequest')

export const phoneWallet: PhoneWallet = native
  ? {
      canAddPaymentPass: () => native.canAddPaymentPass(),
      isPassLibraryAvailable: () => native.isPassLibraryAvailable(),
      addCardToAppleWallet: (...order) => native.addCardToAppleWallet(...order),
      getPasses: () => native.getPasses(),
      containsZuntoCard: (lastFourDigits) => native.containsZuntoCard(lastFourDigits),
      presentZuntoSmartCard: (lastFourDigits) => native.presentZuntoSmartCard(lastFourDigits),
      onCardAdded: (listener) => {
        const subscription = native.addListener('PushToAppleWalletSuccess', listener)
        return () => subscription.remove()
      },
    }
  : noWallet

/**
 * The native view is required under the module's own name, and only once the module is known to
 * exist.
 */
export const PaymentAddPassButton: ComponentType<PaymentAddPassButtonProps> = native
  ? requireNativeView('PaymentPassRequest')
  : DrawnButton
