import {useFormContext, useFormState} from '@/core/form/Form'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {RequestButton, type RequestButtonProps} from './RequestButton'

interface SubmitButtonProps extends Omit<RequestButtonProps, 'request' | 'onPress' | 'onBusy'> {
  /** What the form's `onSubmit` runs; a step that only goes on has none. */
  request?: RequestButtonProps['request']
  /** There is nothing to save until something differs. */
  needsChange?: boolean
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
  // After a refusal the next try may begin at once.
  const onBusy = request?.isFailed ? undefined : form.hold
  return request ? (
    <RequestButton {...press} {...{request, onDone, onRefused, holdsPage, onBusy}} />
  ) : (
    <ZuntoButton {...press} />
  )
}
