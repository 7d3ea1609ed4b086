import {useEffect, useEffectEvent} from 'react'
import {useMoneyOrder} from '@/components/money-orders/useMoneyOrder'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {backButton} from '@/platform/backButton'
import {sendMoney} from '@/store/cards/actions'
import {useAppDispatch} from '@/store/hooks'
import {getCurrentUsersTransactions} from '@/store/transactions/actions'
import type {TransferError} from './refusals/TransferError'
import {useWhenFailed} from './useWhenFailed'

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
  const request = useMoneyOrder(sendMoney, {
    kind: 'transfer',
    amount,
    lost: refusal(),
    onRefused: (error) => openError(refusal((error ?? undefined) as TransferError | undefined)),
    onBack,
  })

  const isSending = request.isLoading && !request.isAsking
  useLoaderWhile(isSending)
  useEffect(() => {
    // Whoever could leave now would send the money again.
    if (isSending) return backButton.subscribe(() => true)
  }, [isSending])

  const dispatch = useAppDispatch()
  const goOn = useEffectEvent(() => {
    steps.onSent()
    // The wallet may be open already, and shall list what was sent.
    void dispatch(getCurrentUsersTransactions())
  })
  useEffect(() => {
    if (request.status === 'succeeded') goOn()
  }, [request.status])

  useWhenFailed(request, request.explain)

  return (toMemberId: string) => void request.run({amount, toMemberId})
}
