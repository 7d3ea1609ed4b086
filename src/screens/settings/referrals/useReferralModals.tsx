import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {goBack} from '@/navigation/navigation'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {EarnReferralModal} from './EarnReferralModal'
import type {useReferrals} from './useReferrals'

const unavailable = {
  name: 'Unable to find promo code for user',
  component: <ErrorModal {...defaultErrorContent.uhoh} button={{label: 'Back to Home', onPress: goBack}} />,
}

/** The loader while the status comes, a word when it doesn't, and what a friend's code still asks for. */
export const useReferralModals = (
  {loading, error}: Pick<ReturnType<typeof useReferrals>, 'loading' | 'error'>,
  variantType?: string,
) => {
  const {openModal} = useModalSlot()
  // The details above this page ask for the status, too, and do without it.
  const isFocused = useIsFocused()

  useLoaderWhile(loading && isFocused)

  const explain = useEffectEvent(() => {
    if (isFocused) openModal(unavailable)
  })
  useEffect(() => {
    if (error) explain()
  }, [error])

  // Below the other: of two modals that open with the screen, this is the one that shows.
  const welcome = useEffectEvent(() => {
    if (variantType === 'secondary') {
      openModal({name: 'Earn Referral Modal', component: <EarnReferralModal />})
    }
  })
  useEffect(() => welcome(), [])
}
