import {useLayoutEffect, useRef, useState} from 'react'
import {useFormContext, useFormState} from '@/core/form/Form'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {runAfterInteractions} from '@/platform/interactions'
import {RequestButton, type RequestButtonProps} from './RequestButton'

interface SubmitButtonProps extends Omit<RequestButtonProps, 'request' | 'onPress' | 'onBusy'> {
  /** What the form's `onSubmit` runs; a step that only goes on has none. */
  request?: RequestButtonProps['request']
  /** There is nothing to save until something differs. */
  needsChange?: boolean
}

/** Its fields rest until the page has gone on; after a refusal the next try may begin at once. */
const useRestingForm = (isFailed = false) => {
  const form = useFormContext()
  const hasFailed = useRef(isFailed)
  useLayoutEffect(() => {
    hasFailed.current = isFailed
  }, [isFailed])
  const [rest] = useState(() => () => {
    const end = form.hold()
    return () => (hasFailed.current ? end() : void runAfterInteractions(end))
  })
  return isFailed ? undefined : rest
}

/** Submits the form around it. It can be pressed while all fields are valid. */
export const SubmitButton = ({
  request,
  needsChange = false,
  disabled = false,
  onDone,
  onRefused,
  holdsPage,
  ...button
}: SubmitButtonProps) => {
  const form = useFormContext()
  const isReady = useFormState(form, ({isValid, isChanged}) => isValid && (isChanged || !needsChange))
  const press = {...button, disabled: disabled || !isReady, onPress: () => void form.submit()}
  const onBusy = useRestingForm(request?.isFailed)
  return request ? (
    <RequestButton {...press} {...{request, onDone, onRefused, holdsPage, onBusy}} />
  ) : (
    <ZuntoButton {...press} />
  )
}
