import {PaymentAddPassButton} from '@/platform/phoneWallet'
import {useAddToAppleWallet} from './useAddToAppleWallet'

export const AddToAppleWalletButton = () => {
  const add = useAddToAppleWallet()
  return <PaymentAddPassButton onPress={() => void add()} style={{height: '100%'}} />
}
