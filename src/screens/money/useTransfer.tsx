import {useEffect, useEffectEvent} from 'react'
import {useZLoader} from '@/overlays/loader/ZLoaderContext'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {sendMoney} from '@/store/cards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import type {TransferError} from './refusals/TransferError'

interface TransferSteps {
  onSent: () => void
  /** What is said when the back end refuses. */
  refusal: (error?: TransferError) => ErrorModalContent
}

/** Sends money behind the blocking loader, and says why it didn't go. */
export const useTransfer = (steps: TransferSteps) => {
  const {run, status, error} = useServerAction(sendMoney)
  const {setIsLoading} = useZLoader()
  const {openModal} = useModalSlot()

  const wait = useEffectEvent(setIsLoading)
  useEffect(() => {
    if (status !== 'running') return
    wait(true)
    return () => wait(false)
  }, [status])

  const goOn = useEffectEvent(() => {
    if (status === 'succeeded') steps.onSent()
    if (status !== 'failed') return
    const content = steps.refusal((error ?? undefined) as TransferError | undefined)
    openModal({name: content.title, component: <ErrorModal {...content} />})
  })
  useEffect(() => goOn(), [status])

  return (amount: string, toMemberId: string) => void run({amount, toMemberId})
}
