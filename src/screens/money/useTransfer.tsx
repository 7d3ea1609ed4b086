import {useMoneyOrder} from '@/components/money-orders/useMoneyOrder'
import {useBlockingRequest} from '@/components/useBlockingRequest'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {sendMoney} from '@/store/cards/actions'
import {useAppDispatch} from '@/store/hooks'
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

/** Sends money behind the blocking loader, and says why it didn't go. `button` is for the one that sends it. */
export const useTransfer = (steps: TransferSteps) => {
  const {amount, refusal, onBack} = steps
  const openError = useErrorModal()
  const request = useMoneyOrder(sendMoney, {
    kind: 'transfer',
    amount,
    lost: refusal(),
    onRefused: (error) => openError(refusal((error ?? undefined) as TransferError | undefined)),
    onBack,
  })

  const dispatch = useAppDispatch()
  const goOn = () => {
    steps.onSent()
    // The wallet may be open already, and shall list what was sent.
    void dispatch(getCurrentUsersTransactions())
  }
  const isSending = request.isLoading && !request.isAsking
  const button = useBlockingRequest(
    {...request, isLoading: isSending},
    {onDone: goOn, onRefused: request.explain},
  )

  return {send: (toMemberId: string) => void request.run({amount, toMemberId}), button}
}
