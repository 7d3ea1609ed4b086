import {moneyOrdered} from '@/components/orders/orderWords'
import {useOrder} from '@/components/orders/useOrder'
import {useBlockingRequest} from '@/components/useBlockingRequest'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {sendMoney} from '@/store/cards/actions'
import {useAppDispatch} from '@/store/hooks'
import type {Customer} from '@/store/orders/changeOnce'
import {readNow} from '@/store/requests/stale'
import {getCurrentUsersTransactions} from '@/store/transactions/actions'
import type {TransferError} from './refusals/TransferError'

interface TransferSteps {
  /** As it is sent. */
  amount: string
  onSent: () => void
  /** What is said when the back end refuses, or can't be reached. */
  refusal: (error?: TransferError) => ErrorModalContent
  onBack: () => void
}

/** Sends money behind the blocking loader, and says why it didn't go. */
export const useTransfer = (steps: TransferSteps) => {
  const {amount, refusal, onBack} = steps
  const openError = useErrorModal()
  const order = (customer: Customer, toMemberId: string) => sendMoney({amount, toMemberId, customer})
  const request = useOrder(order, {
    ordered: moneyOrdered('transfer', amount),
    tell: (error, failure) => openError(refusal((error ?? undefined) as TransferError | undefined), failure),
    onBack,
  })

  const dispatch = useAppDispatch()
  const button = useBlockingRequest(request, {
    onDone: () => {
      steps.onSent()
      // The wallet may be open already, and shall list what was sent.
      void dispatch(readNow(getCurrentUsersTransactions, 'money'))
    },
    onRefused: request.explain,
  })

  return {send: (toMemberId: string) => void request.run(toMemberId), button}
}
