import {useEffect} from 'react'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import type {ServerActionState} from '@/store/requests/useServerAction'
import {useStay} from './useStay'

export interface RequestButtonProps extends Omit<
  ZuntoButtonProps,
  'isLoading' | 'isFailed' | 'onLoadingFinish'
> {
  request: ServerActionState
  /** What follows a success, once the button has shown it. */
  onDone?: () => void
  /** What follows a failure, once the button has shown it; is given the body that the back end answered, too. */
  onRefused?: (error: unknown, failure: unknown) => void
  /** Nobody leaves the page before the answer has led on. Not needed by a question that changes nothing. */
  holdsPage?: boolean
  /** Called when the button gets busy; what it returns is called when the button has ended. */
  onBusy?: () => () => void
}

/** The button of one request: it is busy with it, shows how that very request ended, and then goes on. */
export const RequestButton = ({
  request,
  onDone,
  onRefused,
  // What leads nowhere changes in place.
  holdsPage = onDone !== undefined,
  onBusy,
  ...button
}: RequestButtonProps) => {
  const {status, isLoading, isFailed, error, failure} = request
  const {isBusy, finish} = useLoadingCycle(isLoading)
  const {letGo} = useStay(request, holdsPage && isBusy)
  useEffect(() => (isBusy ? onBusy?.() : undefined), [isBusy, onBusy])

  const goOn = () => {
    finish()
    letGo()
    // A failure that was put aside while the button still shows it is no success.
    if (status === 'succeeded') onDone?.()
    else if (isFailed) onRefused?.(error, failure)
  }

  return <ZuntoButton {...button} isLoading={isLoading} isFailed={isFailed} onLoadingFinish={goOn} />
}
