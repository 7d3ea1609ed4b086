/*
 * Shows the wallet button and runs what a press sets off. The press turns the loader on and has
 * withCardDetails lend the card details to add, which asks the phone whether it can take a pass
 * and then hands the request over. isReading is shared by these steps and is turned off before a
 * modal or the wallet's screens appear. A failure along the way ends in the general error modal.
 */
import {useState} from 'react'
import {Config} from '@/core/config/Config'
import {useReadingLoader} from '@/overlays/loader/useReadingLoader'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import {phoneWallet, PaymentAddPassButton} from '@/platform/phoneWallet'
import {secureStore} from '@/platform/secureStore'
import {useIsStillShown} from '@/routing/screen'
import type {CardDetails} from '@/store/cards/types'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {ACCESS_TOKEN_KEY} from '@/store/http/tokens'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {withCardDetails} from './withCardDetails'

const ZUNTO_SMART_CARD = 'Zunto Smart Card'
const PAYMENT_NETWORK = {VISA: 'Visa'} as const

/**
 * Of the card number only the last four digits go out, so one ending in 120567 gives '0567'. The
 * expiry date and cvv are left behind.
 */
const passRequest = ({cardholderName, cardId}: CardDetails) => ({
  cardholderName,
  primaryAccountNumberSuffix: cardId.slice(-4),
  localizedDescription: ZUNTO_SMART_CARD,
  paymentNetwork: PAYMENT_NETWORK.VISA,
})

const {uhoh} = defaultErrorContent

/** Puts the child's card into the phone's wallet, or says why that can't be done. */
const useAddToAppleWallet = () => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  const openModal = usePageModal()
  const isStillShown = useIsStillShown()
  const [isReading, setReading] = useState(false)
  useReadingLoader(isReading)

  const add = async (details: CardDetails) => {
    // Both answers must be true, unless the E2E_TEST setting lets the flow go on regardless. If
    // either question fails, the catch below deals with it.
    const answers = await Promise.all([phoneWallet.canAddPaymentPass(), phoneWallet.isPassLibraryAvailable()])
    if (!answers.every(Boolean) && !Config.E2E_TEST) {
      setReading(false)
      const body = 'Apple Wallet is unavailable on this device.'
      openModal({
        name: 'Apple Wallet unavailable',
        component: <ErrorModal {...uhoh} body={body} button={{label: 'Close'}} />,
      })
      return
    }
    const accessToken = (await secureStore.get(ACCESS_TOKEN_KEY)) ?? ''
    setReading(false)
    // The wallet's own screens come now.
    if (!isStillShown()) return
    // One slash at the end is dropped, and an unset origin becomes an empty string.
    const origin = (Config.ORIGIN ?? '').replace(/\/$/, '')
    // Awaited, so that fetched details are cleared only after the wallet is done, and a failure
    // still reaches the catch.
    await phoneWallet.addCardToAppleWallet(passRequest(details), memberId, accessToken, origin)
  }

  return async () => {
    setReading(true)
    try {
      await dispatch(withCardDetails(add))
    } catch {
      setReading(false)
      openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
    }
  }
}

export const AddToAppleWalletButton = () => {
  const add = useAddToAppleWallet()
  return <PaymentAddPassButton onPress={() => void add()} style={{height: '100%'}} />
}
