import {useEffect, useEffectEvent} from 'react'
import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {backButton} from '@/platform/backButton'
import {sendMoney} from '@/store/cards/actions'
import {useAppDispatch} from '@/store/hooks'
import {useServerAction} from '@/store/requests/useServerAction'
import {getCurrentUsersTransactions} from '@/store/transactions/actions'
import type {TransferError} from './refusals/TransferError'
import {useWhenFailed} from './useWhenFailed'

interface TransferSteps {
  onSent: () => void
  /** What is said when the back end refuses. */
  refusal: (error?: TransferError) => ErrorModalContent
}

/** Sends money behind the blocking loader, and says why it didn't go. */
export const useTransfer = (steps: TransferSteps) => {
  const request = useServerAction(sendMoney)
  const {openModal} = useModalSlot()

  useLoaderWhile(request.isLoading)
  useEffect(() => {
    // Whoever could leave now would send the money again.
    if (request.isLoading) return backButton.subscribe(() => true)
  }, [request.isLoading])

  const dispatch = useAppDispatch()
  const goOn = useEffectEvent(() => {
    steps.onSent()
    // The wallet may be open already, and shall list what was sent.
    void dispatch(getCurrentUsersTransactions())
  })
  useEffect(() => {
    if (request.status === 'succeeded') goOn()
  }, [request.status])

  useWhenFailed(request, (error) => {
    const content = steps.refusal((error ?? undefined) as TransferError | undefined)
    openModal({name: content.title, component: <ErrorModal {...content} />})
  })

  return (amount: string, toMemberId: string) => void request.run({amount, toMemberId})
}
