import {useEffect, useState} from 'react'
import {phoneWallet} from '@/platform/phoneWallet'

/** Whether a card has been added to the phone's wallet since the screen opened. */
export const useAddToAppleWalletEventListner = () => {
  const [successfulPush, setSuccessfulPush] = useState(false)
  useEffect(() => phoneWallet.onCardAdded(() => setSuccessfulPush(true)), [])
  return {successfulPush}
}
