import {use, useEffect} from 'react'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import type {ServerActionState} from '@/store/requests/useServerAction'
import {StepFlowContext} from './form-flow/StepFlowContext'

export interface RequestButtonProps extends Omit<
  ZuntoButtonProps,
  'isLoading' | 'isFailed' | 'onLoadingFinish'
> {
  request: ServerActionState
  /** What follows a success, once the button has shown it. */
  onDone?: () => void
  /** What follows a failure, once the button has shown it; is given the body that the back end answered, too. */
  onRefused?: (error: unknown, failure: unknown) => void
  /** The flow around it can't be left, nor gone back in, while the request is on its way. */
  holdsFlow?: boolean
  /** Called when the button gets busy; what it returns is called when the button has ended. */
  onBusy?: () => () => void
}

/** The button of one request: it is busy with it, shows how that very request ended, and then goes on. */
export const RequestButton = ({
  request: {status, isLoading, isFailed, error, failure},
  onDone,
  onRefused,
  holdsFlow = false,
  onBusy,
  ...button
}: RequestButtonProps) => {
  const {hold} = use(StepFlowContext)
  // A failure that was put aside while the button still shows it is no success.
  const goOn = () => {
    if (status === 'succeeded') onDone?.()
    else if (isFailed) onRefused?.(error, failure)
  }
  const {isBusy, finish} = useLoadingCycle(isLoading, goOn)
  const isHolding = holdsFlow && isBusy
  useEffect(() => (isHolding ? hold() : undefined), [isHolding, hold])
  useEffect(() => (isBusy ? onBusy?.() : undefined), [isBusy, onBusy])

  return <ZuntoButton {...button} isLoading={isLoading} isFailed={isFailed} onLoadingFinish={finish} />
}
