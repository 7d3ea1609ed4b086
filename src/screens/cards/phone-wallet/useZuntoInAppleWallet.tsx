/*
 * Looks into the phone's wallet once on mounting and keeps whether the card is there. A failure
 * opens a modal and leaves the answer at false; isLoading ends in either case.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {usePageModal} from '@/overlays/modal-slot/usePageModal'
import {phoneWallet} from '@/platform/phoneWallet'
import {getCurrentUserCard} from '@/store/cards/selectors'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {withCardDetails} from './withCardDetails'

/** Whether the phone's wallet holds the child's card, and the way to show it there. */
export const useZuntoInAppleWallet = () => {
  const dispatch = useAppDispatch()
  const openModal = usePageModal()
  const lastFourDigits = useAppSelector(getCurrentUserCard)?.lastFourDigits ?? ''
  const [walletContainsCard, setContainsCard] = useState(false)
  const [isLoading, setLoading] = useState(true)

  // The passes themselves go unused, yet a failure to read them fails the whole look.
  const look = () =>
    dispatch(
      withCardDetails(({cardId}) =>
        Promise.all([phoneWallet.getPasses(), phoneWallet.containsZuntoCard(cardId.slice(-4))]),
      ),
    )
  const tellFailure = () => {
    const {uhoh} = defaultErrorContent
    const body = 'Unable to detect card in Apple Wallet.'
    openModal({
      name: 'No card detected on Apple Wallet',
      component: <ErrorModal {...uhoh} body={body} button={{label: 'Close'}} />,
    })
  }
  // As an effect event it sees the latest values without being a dependency, so the empty list
  // below keeps the look from running on every render.
  const start = useEffectEvent(() => {
    void look()
      .then(([, containsCard]) => setContainsCard(containsCard), tellFailure)
      .finally(() => setLoading(false))
  })
  useEffect(() => start(), [])

  const handlePresentCardInStore = async () => {
    // Does nothing until the look has found the card.
    if (walletContainsCard) await phoneWallet.presentZuntoSmartCard(lastFourDigits)
  }
  return {walletContainsCard, isLoading, handlePresentCardInStore}
}
